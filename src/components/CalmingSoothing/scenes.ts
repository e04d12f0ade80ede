/*
 * Describes the module's screens for navigation: a root, three levels with the two kit pages of
 * level two, and the report card. Each entry joins a scene key to a title, a function that loads
 * its screen, and a source path. Most also name a page for telemetry. The source repeats the path
 * of the file that the import loads, so moving a file means changing both.
 */
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { barText } from '@/navigation/sceneRow';
import { moduleScenes } from '@/components/Common/SelfHelp/moduleScenes';
import { CalmingSoothingTelemetryPageTime as Pages } from '@/telemetry/names';
import { Colors } from '@/theme';

export const calmingSoothingScenes = moduleScenes({
  root: Scenes.CALMINGSOOTHING,
  // Wrapped in a function, so the import starts when it is called and not when this table is read.
  // The same holds for each screen below.
  module: () => import('./CalmingSoothing').then((module) => module.calmingSoothingModule),
  source: 'src/components/CalmingSoothing/CalmingSoothing',
  bar: 'NavLevelsSelfHelp',
  color: Colors.TURQUOISE_BLUE,
  textColor: Colors.BLACK,
  name: barText(94),
  levels: [
    {
      key: Scenes.CS_LEVEL1,
      title: 'components_Home_data_46',
      screen: () => import('./WhyBother').then((module) => module.CSLevel1),
      source: 'src/components/CalmingSoothing/WhyBother',
      page: Pages.CALMINGSOOTHING_UNIT1_INTRO,
    },
    {
      key: Scenes.CS_LEVEL2,
      title: barText(55),
      screen: () => import('./Grounding').then((module) => module.CSLevel2),
      source: 'src/components/CalmingSoothing/Grounding',
      page: Pages.CALMINGSOOTHING_UNIT2_GROUNDING_TECHNIQUES,
    },
    {
      key: Scenes.CS_LEVEL2_GROUNDING_KIT,
      title: barText(55),
      // This entry and the next load the same file and differ in the export they take. The three
      // scenes of level two also share one title and one telemetry page, so neither of these tells
      // them apart; the key does.
      screen: () => import('./GroundingKit').then((module) => module.CSUnit2GroundingKit),
      source: 'src/components/CalmingSoothing/GroundingKit',
      page: Pages.CALMINGSOOTHING_UNIT2_GROUNDING_TECHNIQUES,
    },
    {
      key: Scenes.CS_LEVEL2_GROUNDING_KIT_EDIT,
      title: barText(55),
      screen: () => import('./GroundingKit').then((module) => module.CSUnit2GroundingKitEdit),
      source: 'src/components/CalmingSoothing/GroundingKit',
      page: Pages.CALMINGSOOTHING_UNIT2_GROUNDING_TECHNIQUES,
    },
    {
      key: Scenes.CS_LEVEL3,
      title: barText(57),
      level3: true,
      screen: () => import('./SelfSoothing').then((module) => module.CSLevel3),
      source: 'src/components/CalmingSoothing/SelfSoothing',
      page: Pages.CALMINGSOOTHING_UNIT3_SELF_SOOTHING,
    },
    {
      key: Scenes.CS_REPORT_CARD,
      title: barText(6),
      nameless: true,
      screen: () => import('./ReportCard').then((module) => module.ReportCardCalmingSoothing),
      source: 'src/components/CalmingSoothing/ReportCard',
      sample: { statement: 'components_CalmingSoothing_CSLevel1_CSLevel1Data_7', level: 'level1' },
    },
  ],
});
