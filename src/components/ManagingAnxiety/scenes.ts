/*
 * Describes the scenes of the anxiety module in one object for moduleScenes: the root, five
 * screens of content and the report card. Code is given as functions around dynamic imports, so
 * declaring the scenes loads none of the screens; a screen's file is fetched when its function is
 * called. Each source names the same file as the import beside it, so the two have to change
 * together when a file moves.
 */
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { barText } from '@/navigation/sceneRow';
import { moduleScenes } from '@/components/Common/SelfHelp/moduleScenes';
import { MasteringAnxietyTelemetryPageTime as Pages } from '@/telemetry/names';
import { Colors } from '@/theme';

export const managingAnxietyScenes = moduleScenes({
  root: Scenes.MANAGINGANXIETY,
  // The import yields the whole file, and then picks the one export that is wanted; renaming that
  // export means changing it here too.
  module: () => import('./ManagingAnxiety').then((module) => module.managingAnxietyModule),
  source: 'src/components/ManagingAnxiety/ManagingAnxiety',
  bar: 'NavLevelsSelfHelpNoBack',
  color: Colors.MEDIUM_SLATE_BLUE,
  name: barText(69),
  levels: [
    {
      key: Scenes.MX_LEVEL1,
      title: barText(68),
      screen: () => import('./AboutAnxiety').then((module) => module.MXLevel1),
      source: 'src/components/ManagingAnxiety/AboutAnxiety',
      page: Pages.MASTERINGANXIETY_UNIT2_SOCIALANXIETY,
    },
    {
      key: Scenes.MX_UNIT3,
      title: barText(68),
      // Untwist names this scene as the one to pop to from its first step.
      screen: () => import('./AnxiousThoughts').then((module) => module.MXUnit3),
      source: 'src/components/ManagingAnxiety/AnxiousThoughts',
      page: Pages.MASTERINGANXIETY_UNIT3_ANXIOUS_THOUGHTS,
    },
    {
      key: Scenes.MX_UNIT4,
      title: barText(68),
      screen: () => import('./Untwist').then((module) => module.MXUnit4),
      source: 'src/components/ManagingAnxiety/Untwist',
      page: Pages.MASTERINGANXIETY_UNIT4_UNTWIST_THOUGHTS,
    },
    {
      key: Scenes.MX_LEVEL2,
      title: barText(70),
      screen: () => import('./TestBeliefs').then((module) => module.MXLevel2),
      source: 'src/components/ManagingAnxiety/TestBeliefs',
      page: Pages.MASTERINGANXIETY_UNIT5_TEST_BELIEFS,
    },
    {
      key: Scenes.MX_LEVEL3,
      title: barText(71),
      level3: true,
      screen: () => import('./FaceTheFears').then((module) => module.MXLevel3),
      source: 'src/components/ManagingAnxiety/FaceTheFears',
      page: Pages.MASTERINGANXIETY_UNIT6_FACE_THE_FEARS,
    },
    {
      key: Scenes.MX_REPORT_CARD,
      title: barText(6),
      nameless: true,
      // Unlike the five content scenes, the report has no telemetry page, and it brings a sample
      // instead.
      screen: () => import('./ReportCard').then((module) => module.ReportCardManagingAnxiety),
      source: 'src/components/ManagingAnxiety/ReportCard',
      sample: { statement: 'components_ManagingAnxiety_MXLevel2_MXLevel2Data_16', level: 'level1' },
    },
  ],
});
