/*
 * Registers the profile screen with the navigator as one row; its module is imported only when the
 * row's `screen` function is called.
 */
import { NavigationScenes as Scenes } from '@/components/AppNavigator/NavigationScenes';
import { barText, type SceneRow } from '@/components/AppNavigator/sceneRow';
import { Colors } from '@/theme';

export const userProfileScenes: SceneRow[] = [
  {
    key: Scenes.USER_PROFILE,
    screen: () => import('./UserProfile').then((module) => module.UserProfile),
    source: 'src/components/Common/UserProfile/UserProfile',
    bar: { kind: 'NavMain', title: barText(86), color: Colors.MEDIUM_ORCHID },
  },
];
