import { NavigationScenes as Scenes } from '@/components/AppNavigator/NavigationScenes';
import { planned } from '@/components/AppNavigator/planned';
import type { SceneRow } from '@/components/AppNavigator/sceneRow';
import { Colors } from '@/theme';

export const littleActsScenes: SceneRow[] = [
  planned(Scenes.LITTLE_ACTS, {
    kind: 'NavLevelsSelfHelpBack',
    title: 'components_LittleActs_LittleActsIntro_LittleActsIntro_1',
    color: Colors.LIGHT_ORANGE,
    textColor: Colors.WHITE,
  }),
];
