import { NavigationScenes as Scenes } from '@/components/AppNavigator/NavigationScenes';
import { planned } from '@/components/AppNavigator/planned';
import { barText, type SceneRow } from '@/components/AppNavigator/sceneRow';
import { Colors } from '@/theme';

export const userProfileScenes: SceneRow[] = [
  planned(Scenes.USER_PROFILE, { kind: 'NavMain', title: barText(86), color: Colors.MEDIUM_ORCHID }),
];
