import { LocaleLookup, Translation, type LocaleKey } from '@/locales';
import type { SelfHelpLevel } from '@/state';
import { Art, Pages, Paragraph, Title } from '../Pages';
import type { Drawing } from '../Picture';
import type { SelfHelpModule } from './module';
import { useModule } from './useModule';

/** What a test found, as its report is handed it: texts by their keys. */
export interface SliderOutcome {
  statement: LocaleKey;
  /** Says more, under the statement. */
  descriptionText?: LocaleKey;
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
              {descriptionText && <Title>{LocaleLookup(statement)}</Title>}
              <Paragraph>{LocaleLookup(descriptionText ?? statement)}</Paragraph>
            </>
          ),
          buttons: [{ text: Translation('component_key_Done'), way: () => complete(level) }],
        },
      }}
    />
  );
};
