import { NavigationScenes as Scenes } from '@/components/AppNavigator/NavigationScenes';
import { planned } from '@/components/AppNavigator/planned';
import type { SceneRow } from '@/components/AppNavigator/sceneRow';
import { Colors } from '@/theme';

const bar = (color: string, textColor: string): SceneRow['bar'] => ({
  kind: 'NavMain',
  title: 'component_key_MY_LETTERS',
  color,
  textColor,
});

export const myLettersScenes: SceneRow[] = [
  planned(Scenes.MY_LETTER_LANDING_PAGE_REFLECTIVE, bar(Colors.VISTA_BLUE, Colors.WHITE)),
  planned(Scenes.MY_LETTER_LANDING_PAGE_CHALLENGING, bar(Colors.HELIOTROPE, Colors.WHITE)),
  planned(Scenes.MY_LETTERS_LIST, bar(Colors.WHITE, Colors.BLACK)),
];
