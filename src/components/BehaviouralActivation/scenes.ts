/*
 * Describes the module's root scene and the scenes below it for `moduleScenes`, each with a key, a
 * title and a way to load its screen. The loaders are functions around dynamic imports, so a
 * screen's code is fetched when its loader is called and not when this table is read. Each
 * `source` repeats, from the project root, the file that the import beside it names relatively, so
 * moving a file means changing both. `Pages` here stands for telemetry names, not for the
 * component that the screens import under that name.
 */
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { barText } from '@/navigation/sceneRow';
import { moduleScenes } from '@/components/Common/SelfHelp/moduleScenes';
import { BehaviouralActivationTelemetryPageTime as Pages } from '@/telemetry/names';
import { Colors } from '@/theme';

export const behaviouralActivationScenes = moduleScenes({
  root: Scenes.BEHAVIOURALACTIVATION,
  // Without the arrow function the import would start as soon as this table is evaluated. `then`
  // picks the one named export out of the loaded file.
  module: () => import('./BehaviouralActivation').then((module) => module.behaviouralActivationModule),
  source: 'src/components/BehaviouralActivation/BehaviouralActivation',
  bar: 'NavLevelsSelfHelpNoBack',
  color: Colors.MANTIS,
  textColor: Colors.BLACK,
  name: barText(97),
  levels: [
    {
      key: Scenes.BA_LEVEL1,
      title: barText(62),
      screen: () => import('./WhyActivation').then((module) => module.BALevel1),
      source: 'src/components/BehaviouralActivation/WhyActivation',
      page: Pages.BEHAVIOURALACTIVATION_UNIT2_WHY_ACTIVATION,
    },
    {
      key: Scenes.BA_LEVEL2,
      title: barText(64),
      // Shares title text 64 with the entry below, so the key and not the title tells the two
      // scenes apart.
      screen: () => import('./ActivityTypes').then((module) => module.BALevel2),
      source: 'src/components/BehaviouralActivation/ActivityTypes',
      page: Pages.BEHAVIOURALACTIVATION_UNIT3_ACTIVITY_TYPE,
    },
    {
      key: Scenes.UPLIFTING_ACTION_PLAN,
      title: barText(64),
      level3: true,
      // Loads the same file as the `BA_UNIT7` entry but takes another export. A file is evaluated
      // once, so both screens share whatever it holds at module level.
      screen: () => import('./ActionPlan').then((module) => module.UpliftingActionPlan),
      source: 'src/components/BehaviouralActivation/ActionPlan',
      page: Pages.BEHAVIOURALACTIVATION_UNIT4_UPLIFTING_ACTION_PLAN,
    },
    {
      key: Scenes.BA_LEVEL3,
      title: barText(65),
      level3: true,
      // The last page of this screen pushes `BA_UNIT6`, so the entry with that key must stay in
      // the list.
      screen: () => import('./StayMotivated').then((module) => module.BALevel3),
      source: 'src/components/BehaviouralActivation/StayMotivated',
      page: Pages.BEHAVIOURALACTIVATION_UNIT5_STAY_MOTIVATED,
    },
    {
      key: Scenes.BA_UNIT6,
      title: barText(66),
      level3: true,
      screen: () => import('./Monitoring').then((module) => module.BAUnit6),
      source: 'src/components/BehaviouralActivation/Monitoring',
      page: Pages.BEHAVIOURALACTIVATION_UNIT6_ACTIVITY_MONITORING,
    },
    {
      key: Scenes.BA_UNIT7,
      title: barText(67),
      level3: true,
      screen: () => import('./ActionPlan').then((module) => module.BAUnit7),
      source: 'src/components/BehaviouralActivation/ActionPlan',
      page: Pages.BEHAVIOURALACTIVATION_UNIT7_EDIT_ACTION_PLAN,
    },
    {
      key: Scenes.BA_REPORT_CARD,
      title: barText(6),
      nameless: true,
      // Unlike the entries above, this one names no telemetry page and carries sample inputs
      // instead.
      screen: () => import('./ReportCard').then((module) => module.ReportCardBehaviouralActivation),
      source: 'src/components/BehaviouralActivation/ReportCard',
      sample: { statement: 'components_BehaviouralActivation_BALevel2_BALevel2Data_68', level: 'level1' },
    },
  ],
});
