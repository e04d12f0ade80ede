import type { SceneKey } from '@/navigation/NavigationScenes';
import type { SceneRow } from '@/navigation/sceneRow';

/** The row of a scene whose feature is still to come: one plain page that says so and leads back. */
export const planned = (key: SceneKey, bar?: SceneRow['bar']): SceneRow =>
  ({
    key,
    screen: () => import('./ComingSoon').then((module) => module.ComingSoon),
    source: 'src/components/Common/ComingSoon/ComingSoon',
    bar,
  }) as SceneRow;
