import { NavigationScenes as Scenes } from '@/components/AppNavigator/NavigationScenes';
import { planned } from '@/components/AppNavigator/planned';
import type { SceneRow } from '@/components/AppNavigator/sceneRow';
import { Colors } from '@/theme';

export const languageScenes: SceneRow[] = [
  planned(Scenes.SELECT_LANGUAGE_SIDEBAR, {
    kind: 'NavMain',
    title: 'component_key_SELECT_YOUR_LANGUAGE',
    color: Colors.WHITE,
    textColor: Colors.BLACK,
  }),
];
