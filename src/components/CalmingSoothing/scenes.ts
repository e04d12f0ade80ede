import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { barText } from '@/navigation/sceneRow';
import { moduleScenes } from '@/components/Common/SelfHelp/moduleScenes';
import { Colors } from '@/theme';

export const calmingSoothingScenes = moduleScenes({
  root: Scenes.CALMINGSOOTHING,
  bar: 'NavLevelsSelfHelp',
  color: Colors.TURQUOISE_BLUE,
  textColor: Colors.BLACK,
  name: barText(94),
  levels: [
    { key: Scenes.CS_LEVEL1, title: 'components_Home_data_46' },
    { key: Scenes.CS_LEVEL2, title: barText(55) },
    { key: Scenes.CS_LEVEL2_GROUNDING_KIT, title: barText(55) },
    { key: Scenes.CS_LEVEL2_GROUNDING_KIT_EDIT, title: barText(55) },
    { key: Scenes.CS_LEVEL3, title: barText(57), level3: true },
    { key: Scenes.CS_REPORT_CARD, title: barText(6), nameless: true },
  ],
});
