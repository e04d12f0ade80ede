/*
 * Lists the scene of My Space for navigation and imports the page's module only when `screen` is
 * called.
 */
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import type { SceneRow } from '@/navigation/sceneRow';

export const mySpaceScenes: SceneRow[] = [
  {
    key: Scenes.MY_SPACE,
    screen: () => import('./MySpace').then((module) => module.MySpace),
    source: 'src/components/MySpace/MySpace',
    bar: { kind: 'MySpaceNavMain' },
  },
];
