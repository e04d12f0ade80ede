import { NavigationScenes as Scenes } from '@/components/AppNavigator/NavigationScenes';
import { barText } from '@/components/AppNavigator/sceneRow';
import { moduleScenes } from '@/components/Common/SelfHelp/moduleScenes';
import { Colors } from '@/theme';

export const selfCriticalityScenes = moduleScenes({
  root: Scenes.SELFCRITICALITY,
  flag: 'SELF_CRITICALITY',
  bar: 'NavLevelsSelfHelp',
  color: Colors.VISTA_BLUE,
  name: barText(43),
  levels: [
    { key: Scenes.SC_LEVEL1, title: barText(42) },
    { key: Scenes.SC_QUESTIONS, title: barText(42) },
    { key: Scenes.SC_LEVEL2, title: barText(44) },
    { key: Scenes.SC_UNIT5, title: barText(44), level3: true },
    { key: Scenes.SC_LEVEL3, title: barText(45), level3: true },
    { key: Scenes.SC_UNIT7, title: barText(45), level3: true },
    { key: Scenes.SC_REPORT_CARD, title: barText(6), nameless: true },
  ],
});
