import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { planned } from '@/components/Common/ComingSoon/planned';
import type { SceneRow } from '@/navigation/sceneRow';
import { Colors } from '@/theme';

export const littleActsScenes: SceneRow[] = [
  planned(Scenes.LITTLE_ACTS, {
    kind: 'NavLevelsSelfHelpBack',
    title: 'components_LittleActs_LittleActsIntro_LittleActsIntro_1',
    color: Colors.LIGHT_ORANGE,
    textColor: Colors.WHITE,
  }),
];
