import type { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import type { SceneMove } from '@/navigation/sceneInputs';
import { LocaleLookup, Translation, type LocaleKey } from '@/locales';
import type { SelfHelpLevel } from '@/state';
import { Art, Pages, Paragraph, Title, type Step } from '../Pages';
import type { Drawing } from '../Picture';
import type { SelfHelpModule } from './module';
import { useModule, type Ending } from './useModule';

/** What a test or an exercise came to, as its report is handed it: texts by their keys. */
export interface SliderOutcome {
  statement: LocaleKey;
  /** Says more, under the statement. */
  descriptionText?: LocaleKey;
  level: SelfHelpLevel;
  /** Done leads there, and completes nothing. */
  onPress?: SceneMove;
}

export type ReportScene = (typeof Scenes)[`${'SC' | 'MW' | 'CS' | 'MA' | 'BA' | 'MX'}_REPORT_CARD`];

declare module '@/navigation/sceneInputs' {
  interface SceneInputs extends Record<ReportScene, SliderOutcome> {}
}

interface Props extends SliderOutcome, Pick<Ending, 'unrecorded'> {
  module: SelfHelpModule;
  picture: Drawing;
  /** The report's own ways on, in place of Done. */
  ways?: Pick<Step<Record<never, never>, 'report'>, 'buttons' | 'next'>;
}

/** A module's report card. It completes the level, unless it is given other ways on. */
export const ModuleReport = ({
  module,
  picture,
  statement,
  descriptionText,
  level,
  onPress,
  ways,
  unrecorded,
}: Props) => {
  const { end, sayEnded } = useModule(module);
  const isEnd = !onPress && !ways;
  const done = {
    text: Translation('component_key_Done'),
    way: onPress ?? (() => sayEnded(level)),
  };
  return (
    <Pages
      start="report"
      color={module.color}
      steps={{
        report: {
          reached: () => isEnd && end(level, { unrecorded }),
          content: (
            <>
              <Art of={picture} />
              {descriptionText && <Title>{LocaleLookup(statement)}</Title>}
              <Paragraph>{LocaleLookup(descriptionText ?? statement)}</Paragraph>
            </>
          ),
          ...(ways ?? { buttons: [done] }),
        },
      }}
    />
  );
};
