import { Translation } from '@/locales';
import type { SelfHelpLevel } from '@/state';
import { Art, Pages, Paragraph, Title } from '../Pages';
import type { Drawing } from '../Picture';
import type { SelfHelpModule } from './module';
import { useModule } from './useModule';

/** What a test found, as its report is handed it. */
export interface SliderOutcome {
  statement: string;
  /** Says more, under the statement; may be empty. */
  descriptionText: string;
  level: SelfHelpLevel;
}

interface Props extends SliderOutcome {
  module: SelfHelpModule;
  picture: Drawing;
}

/** The outcome of a test. Reading it to the end completes the level. */
export const ModuleReport = ({ module, picture, statement, descriptionText, level }: Props) => {
  const { complete } = useModule(module);
  return (
    <Pages
      start="report"
      color={module.color}
      steps={{
        report: {
          content: (
            <>
              <Art of={picture} />
              {descriptionText ? <Title>{statement}</Title> : <Paragraph>{statement}</Paragraph>}
              {descriptionText !== '' && <Paragraph>{descriptionText}</Paragraph>}
            </>
          ),
          buttons: [{ text: Translation('component_key_Done'), way: () => complete(level) }],
        },
      }}
    />
  );
};
