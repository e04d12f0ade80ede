import { NavigationScenes as Scenes } from '@/components/AppNavigator/NavigationScenes';
import { planned } from '@/components/AppNavigator/planned';
import type { SceneRow } from '@/components/AppNavigator/sceneRow';

export const mySpaceScenes: SceneRow[] = [planned(Scenes.MY_SPACE, { kind: 'MySpaceNavMain' })];
