/*
 * Lists the scenes of the anger module for navigation: one root and its levels, each with a key, a
 * title and a function that imports its screen on demand. A screen is picked by its exported name,
 * so renaming the export means changing it here too. `source` names the same file as the import
 * beside it, as a path from the project root.
 */
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { barText } from '@/navigation/sceneRow';
import { moduleScenes } from '@/components/Common/SelfHelp/moduleScenes';
import { MasteringAngerTelemetryPageTime as Pages } from '@/telemetry/names';
import { Colors } from '@/theme';
import type { BreathingInputs } from './DeepBreathing';

declare module '@/navigation/sceneInputs' {
  interface SceneInputs {
    /**
     * Merges into the shared interface, which gives this scene typed inputs. `BreathingInputs`
     * comes in through `import type`, which is gone at run time, so the breathing screen is not
     * loaded just by loading this list.
     */
    [Scenes.MA_DEEPBREATHING]: BreathingInputs;
  }
}

/**
 * The titles group the levels: the first four share text 58, the next four share 60, and the last
 * has 61.
 */
export const managingAngerScenes = moduleScenes({
  root: Scenes.MANAGINGANGER,
  module: () => import('./ManagingAnger').then((module) => module.managingAngerModule),
  source: 'src/components/ManagingAnger/ManagingAnger',
  bar: 'NavLevelsSelfHelpNoBack',
  color: Colors.SALMON,
  name: barText(59),
  levels: [
    {
      key: Scenes.MA_LEVEL1,
      title: barText(58),
      screen: () => import('./KnowingAnger').then((module) => module.MALevel1),
      source: 'src/components/ManagingAnger/KnowingAnger',
      page: Pages.MASTERINGANGER_UNIT2_INTRO,
    },
    {
      key: Scenes.MA_QUESTIONS,
      title: barText(58),
      // A shared screen from outside this folder, and the one level here without a `page`.
      screen: () => import('../Common/SelfHelp/SliderTest').then((module) => module.MAQuestionsSlider),
      source: 'src/components/Common/SelfHelp/SliderTest',
    },
    {
      key: Scenes.MA_ANGERICEBERG,
      title: barText(58),
      screen: () => import('./AngerIceberg').then((module) => module.AngerIceberg),
      source: 'src/components/ManagingAnger/AngerIceberg',
      page: Pages.MASTERINGANGER_UNIT4_ANGERICEBERG,
    },
    {
      key: Scenes.MA_REPORT_CARD,
      title: barText(58),
      // Listed after the iceberg although it is the screen that pushes it: the order here is not
      // the order of visiting. The screen has no content without an outcome, and `sample` holds
      // one.
      screen: () => import('./ReportCard').then((module) => module.ReportCardManagingAnger),
      source: 'src/components/ManagingAnger/ReportCard',
      page: Pages.MASTERINGANGER_UNIT3_TEST,
      sample: {
        statement: 'components_Common_SelfHelp_SelfHelpQuestionsSlider_maData_6',
        descriptionText: 'components_Common_SelfHelp_SelfHelpQuestionsSlider_maData_7',
        level: 'level1',
      },
    },
    {
      key: Scenes.MA_LEVEL2,
      title: barText(60),
      screen: () => import('./QuickRelief').then((module) => module.MALevel2),
      source: 'src/components/ManagingAnger/QuickRelief',
      page: Pages.MASTERINGANGER_UNIT5_INTRO,
    },
    {
      key: Scenes.MA_BUBBLEPOP,
      title: barText(60),
      screen: () => import('./BubblePop').then((module) => module.BubblePop),
      source: 'src/components/ManagingAnger/BubblePop',
      page: Pages.MASTERINGANGER_UNIT6_BUBBLEPOP,
    },
    {
      key: Scenes.MA_DEEPBREATHING,
      title: barText(60),
      screen: () => import('./DeepBreathing').then((module) => module.DeepBreathing),
      source: 'src/components/ManagingAnger/DeepBreathing',
      page: Pages.MASTERINGANGER_UNIT8_DEEPBREATHING,
    },
    {
      key: Scenes.MA_UNIT7,
      title: barText(60),
      screen: () => import('./PhysicalActivity').then((module) => module.MAUnit7),
      source: 'src/components/ManagingAnger/PhysicalActivity',
      page: Pages.MASTERINGANGER_UNIT7_PHYSICALACTIVITY,
    },
    {
      key: Scenes.MA_LEVEL3,
      title: barText(61),
      level3: true,
      screen: () => import('./ReleaseNotes').then((module) => module.MALevel3),
      source: 'src/components/ManagingAnger/ReleaseNotes',
      page: Pages.MASTERINGANGER_UNIT9_ANGERRELEASE,
    },
  ],
});
