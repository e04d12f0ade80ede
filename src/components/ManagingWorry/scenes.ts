/*
 * Describes the scenes of the managing worry module for the navigation: the root, then one row for
 * each level page, the questions, the journal and the report card. Every row pairs a scene key
 * with a bar title, a loader for its component and the path of the source it comes from. The
 * screens are reached through dynamic imports, so registering the scenes doesn't load their code.
 * When a component is renamed or moved, its loader and its source text have to change together.
 */
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { barText } from '@/navigation/sceneRow';
import { moduleScenes } from '@/components/Common/SelfHelp/moduleScenes';
import { MasteringWorryTelemetryPageTime as Pages } from '@/telemetry/names';
import { Colors } from '@/theme';

export const managingWorryScenes = moduleScenes({
  root: Scenes.MANAGINGWORRY,
  // The import sits inside a function, so the module file is fetched when this is called and not
  // when the rows are built.
  module: () => import('./ManagingWorry').then((module) => module.managingWorryModule),
  source: 'src/components/ManagingWorry/ManagingWorry',
  bar: 'NavLevelsSelfHelp',
  color: Colors.PANTONE,
  textColor: Colors.LIGHT_BLACK,
  name: barText(90),
  levels: [
    {
      key: Scenes.MW_LEVEL1,
      title: barText(50),
      // A dynamic import gives the whole module, and the then picks the one export that is the
      // screen.
      screen: () => import('./WorryPattern').then((module) => module.MWLevel1),
      source: 'src/components/ManagingWorry/WorryPattern',
      page: Pages.MASTERINGWORRY_UNIT2_INTRO_CONTINUE,
    },
    {
      key: Scenes.MW_QUESTIONS,
      title: barText(50),
      // The questions come from the folder shared by the self-help modules, and this row names no
      // page for timing.
      screen: () => import('../Common/SelfHelp/SliderTest').then((module) => module.MWQuestionsSlider),
      source: 'src/components/Common/SelfHelp/SliderTest',
    },
    {
      key: Scenes.MW_LEVEL2,
      title: barText(48),
      screen: () => import('./AboutWorryTime').then((module) => module.MWLevel2),
      source: 'src/components/ManagingWorry/AboutWorryTime',
      page: Pages.MASTERINGWORRY_UNIT4_SET_WORRY_TIME,
    },
    {
      key: Scenes.MW_WORRY_BY_THE_CLOCK,
      title: barText(48),
      screen: () => import('./WorryByTheClock').then((module) => module.WorryByTheClock),
      source: 'src/components/ManagingWorry/WorryByTheClock',
      page: Pages.MASTERINGWORRY_UNIT5_WORRY_BY_THE_CLOCK,
    },
    {
      key: Scenes.MW_WORRY_JOURNAL,
      title: barText(48),
      // This is the third scene under bar text 48, after the level's start and worry by the clock.
      screen: () => import('./WorryJournal').then((module) => module.WorryJournal),
      source: 'src/components/ManagingWorry/WorryJournal',
      page: Pages.MASTERINGWORRY_UNIT7_WORRY_JOURNAL,
    },
    {
      key: Scenes.MW_LEVEL3,
      title: barText(49),
      level3: true,
      screen: () => import('./AlterActAccept').then((module) => module.MWLevel3),
      source: 'src/components/ManagingWorry/AlterActAccept',
      page: Pages.MASTERINGWORRY_UNIT7_WORRY_JOURNAL,
    },
    {
      key: Scenes.MW_REPORT_CARD,
      title: barText(50),
      level3: true,
      // The sample gives the report card input to be shown with: two text keys, not finished
      // texts, and the level they belong to.
      screen: () => import('./ReportCard').then((module) => module.ReportCardManagingWorry),
      source: 'src/components/ManagingWorry/ReportCard',
      page: Pages.MASTERINGWORRY_UNIT3_TEST,
      sample: {
        statement: 'components_Common_SelfHelp_SelfHelpQuestionsSlider_mwData_6',
        descriptionText: 'components_Common_SelfHelp_SelfHelpQuestionsSlider_mwData_7',
        level: 'level1',
      },
    },
  ],
});
