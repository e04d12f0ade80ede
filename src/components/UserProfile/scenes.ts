/*
 * Registers the profile form as a scene of its own, beside its use as a sheet.
 */
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { barText, type SceneRow } from '@/navigation/sceneRow';
import { Colors } from '@/theme';

export const userProfileScenes: SceneRow[] = [
  {
    key: Scenes.USER_PROFILE,
    // Loads the form's code only when the scene is asked for.
    screen: () => import('./UserProfile').then((module) => module.UserProfile),
    source: 'src/components/UserProfile/UserProfile',
    bar: { kind: 'NavMain', title: barText(86), color: Colors.MEDIUM_ORCHID },
  },
];
