import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { barText } from '@/navigation/sceneRow';
import { moduleScenes } from '@/components/Common/SelfHelp/moduleScenes';
import { Colors } from '@/theme';

export const behaviouralActivationScenes = moduleScenes({
  root: Scenes.BEHAVIOURALACTIVATION,
  bar: 'NavLevelsSelfHelpNoBack',
  color: Colors.MANTIS,
  textColor: Colors.BLACK,
  name: barText(97),
  levels: [
    { key: Scenes.BA_LEVEL1, title: barText(62) },
    { key: Scenes.BA_LEVEL2, title: barText(64) },
    { key: Scenes.UPLIFTING_ACTION_PLAN, title: barText(64), level3: true },
    { key: Scenes.BA_LEVEL3, title: barText(65), level3: true },
    { key: Scenes.BA_UNIT6, title: barText(66), level3: true },
    { key: Scenes.BA_UNIT7, title: barText(67), level3: true },
    { key: Scenes.BA_REPORT_CARD, title: barText(6), nameless: true },
  ],
});
