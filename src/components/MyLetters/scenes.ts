import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { planned } from '@/components/Common/ComingSoon/planned';
import type { SceneRow } from '@/navigation/sceneRow';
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
