import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { barText } from '@/navigation/sceneRow';
import { moduleScenes } from '@/components/Common/SelfHelp/moduleScenes';
import { Colors } from '@/theme';

export const managingAnxietyScenes = moduleScenes({
  root: Scenes.MANAGINGANXIETY,
  bar: 'NavLevelsSelfHelpNoBack',
  color: Colors.MEDIUM_SLATE_BLUE,
  name: barText(69),
  levels: [
    { key: Scenes.MX_LEVEL1, title: barText(68) },
    { key: Scenes.MX_UNIT3, title: barText(68) },
    { key: Scenes.MX_UNIT4, title: barText(68) },
    { key: Scenes.MX_LEVEL2, title: barText(70) },
    { key: Scenes.MX_LEVEL3, title: barText(71), level3: true },
    { key: Scenes.MX_REPORT_CARD, title: barText(6), nameless: true },
  ],
});
