/*
 * Describes the module's scenes for navigation: for each one a key, a title, a way to load its
 * screen and, for those that have them, a telemetry page and flags. Screens sit behind dynamic
 * imports, so listing them here does not load their code. The one import from the journal is a
 * type and vanishes at build time.
 */
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { barText } from '@/navigation/sceneRow';
import { moduleScenes } from '@/components/Common/SelfHelp/moduleScenes';
import { SelfCriticalityTelemetryPageTime as Pages } from '@/telemetry/names';
import { Colors } from '@/theme';
import type { JournalInputs } from './Journal';

/**
 * Merges into the shared map of scene inputs, so that SC_LEVEL3 is typed as taking JournalInputs.
 * The letter screen passes such inputs when it returns there with start set to letters.
 */
declare module '@/navigation/sceneInputs' {
  interface SceneInputs {
    [Scenes.SC_LEVEL3]: JournalInputs;
  }
}

export const selfCriticalityScenes = moduleScenes({
  root: Scenes.SELFCRITICALITY,
  // The module's description is loaded on demand too. A static import of it, for instance to read
  // its colour, would pull it in together with this table.
  module: () => import('./SelfCriticality').then((module) => module.selfCriticalityModule),
  source: 'src/components/SelfCriticality/SelfCriticality',
  bar: 'NavLevelsSelfHelp',
  color: Colors.VISTA_BLUE,
  name: barText(43),
  levels: [
    {
      key: Scenes.SC_LEVEL1,
      title: barText(42),
      // Each loader picks a named export out of its file, so renaming a screen component means
      // changing its entry here.
      screen: () => import('./InnerCritic').then((module) => module.SCLevel1),
      source: 'src/components/SelfCriticality/InnerCritic',
      page: Pages.SELFCRITICALITY_UNIT2_INNERCRITIC,
    },
    {
      key: Scenes.SC_QUESTIONS,
      title: barText(42),
      // The test comes from the shared slider file rather than this folder, and its entry names no
      // telemetry page.
      screen: () => import('../Common/SelfHelp/SliderTest').then((module) => module.SCQuestionsSlider),
      source: 'src/components/Common/SelfHelp/SliderTest',
    },
    {
      key: Scenes.SC_LEVEL2,
      title: barText(44),
      screen: () => import('./ThreeElements').then((module) => module.SCLevel2),
      source: 'src/components/SelfCriticality/ThreeElements',
      page: Pages.SELFCRITICALITY_UNIT4_3ELEMENTS,
    },
    {
      key: Scenes.SC_UNIT5,
      title: barText(44),
      level3: true,
      // This scene follows the last page of SCLevel2 and shares its title, yet carries the level3
      // flag.
      screen: () => import('./CompassionateScript').then((module) => module.SCUnit5),
      source: 'src/components/SelfCriticality/CompassionateScript',
      page: Pages.SELFCRITICALITY_UNIT5_SELF_COMPASSIONATE_SCRIPT,
    },
    {
      key: Scenes.SC_LEVEL3,
      title: barText(45),
      level3: true,
      // The journal, which the letter screen pops back to.
      screen: () => import('./Journal').then((module) => module.SCLevel3),
      source: 'src/components/SelfCriticality/Journal',
      page: Pages.SELFCRITICALITY_UNIT6_SELF_COMPASSIONATE_JOURNAL,
    },
    {
      key: Scenes.SC_UNIT7,
      title: barText(45),
      level3: true,
      screen: () => import('./LetterToMyself').then((module) => module.SCUnit7),
      source: 'src/components/SelfCriticality/LetterToMyself',
      page: Pages.SELFCRITICALITY_UNIT7_LETTER_TO_MYSELF,
    },
    {
      key: Scenes.SC_REPORT_CARD,
      title: barText(6),
      nameless: true,
      // The sample holds a statement key and a level.
      screen: () => import('./ReportCard').then((module) => module.ReportCardSelfCriticality),
      source: 'src/components/SelfCriticality/ReportCard',
      page: Pages.SELFCRITICALITY_UNIT3_TEST,
      sample: { statement: 'components_Common_SelfHelp_SelfHelpQuestionsSlider_scData_13', level: 'level1' },
    },
  ],
});
