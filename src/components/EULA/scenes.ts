/*
 * Describes the licence page to the navigator: its key, its bar and how to load it.
 */
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { barText, type SceneRow } from '@/navigation/sceneRow';
import { Colors } from '@/theme';

export const licenceScenes: SceneRow[] = [
  {
    key: Scenes.EULA,
    // The import waits until this function is called, so listing the scene does not load the page.
    screen: () => import('./EULA').then((module) => module.EULA),
    source: 'src/components/EULA/EULA',
    bar: { kind: 'NavMain', color: Colors.GREY_WHITE, textColor: Colors.DARK_GREY, title: barText(74) },
  },
];
