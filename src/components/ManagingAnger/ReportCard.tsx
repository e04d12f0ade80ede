/*
 * Shows the outcome of the slider test as a module report with two ways on: quietly back to the
 * module's menu, or to the iceberg scene. The outcome is spread in before `ways`, so it cannot
 * replace the buttons.
 */
import { MAL1TestIntroReport } from '@/assets/images/ManagingAnger/fiveQuestions';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { ModuleReport, type SliderOutcome } from '@/components/Common/SelfHelp/ModuleReport';
import { Translation } from '@/locales';
import { managingAngerModule } from './ManagingAnger';

const buttons = [
  { text: Translation('component_key_LATER'), way: managingAngerModule.toMenu, quiet: true },
  { text: Translation('component_key_GO_AHEAD'), way: { push: Scenes.MA_ANGERICEBERG } },
] as const;

/** It completes nothing: the level ends with the iceberg. */
export const ReportCardManagingAnger = (outcome: SliderOutcome) => (
  <ModuleReport module={managingAngerModule} picture={MAL1TestIntroReport} {...outcome} ways={{ buttons }} />
);
