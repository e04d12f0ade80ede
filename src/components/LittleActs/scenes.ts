/*
 * Registers the single scene of the little acts. Its screen is loaded on demand and chooses
 * between intro and progress by itself, so neither needs a row of its own.
 */
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import type { SceneRow } from '@/navigation/sceneRow';
import { Colors } from '@/theme';

export const littleActsScenes: SceneRow[] = [
  {
    key: Scenes.LITTLE_ACTS,
    screen: () => import('./LittleActs').then((module) => module.LittleActs),
    source: 'src/components/LittleActs/LittleActs',
    bar: {
      kind: 'NavLevelsSelfHelpBack',
      title: 'components_LittleActs_LittleActsIntro_LittleActsIntro_1',
      color: Colors.LIGHT_ORANGE,
      textColor: Colors.WHITE,
    },
  },
];
