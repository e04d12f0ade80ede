import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { planned } from '@/components/Common/ComingSoon/planned';
import type { SceneRow } from '@/navigation/sceneRow';

export const mySpaceScenes: SceneRow[] = [planned(Scenes.MY_SPACE, { kind: 'MySpaceNavMain' })];
