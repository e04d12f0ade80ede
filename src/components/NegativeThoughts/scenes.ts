import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { barText } from '@/navigation/sceneRow';
import { moduleScenes } from '@/components/Common/SelfHelp/moduleScenes';
import { Colors } from '@/theme';

export const negativeThoughtsScenes = moduleScenes({
  root: Scenes.NEGATIVETHOUGHTS,
  bar: 'NavLevelsSelfHelp',
  color: Colors.HELIOTROPE,
  name: barText(52),
  levels: [
    { key: Scenes.NT_LEVEL1, title: barText(51) },
    { key: Scenes.NT_IDENTIFY_NAT, title: barText(51) },
    { key: Scenes.NT_THOUGHTTRAP_QUESTIONS, title: barText(51) },
    { key: Scenes.NT_REPORT_CARD, title: barText(51) },
    { key: Scenes.NT_LEVEL2, title: barText(53) },
    { key: Scenes.NT_THOUGHT_JAR, title: barText(53) },
    { key: Scenes.NT_LEVEL3, title: barText(54), level3: true },
  ],
});
