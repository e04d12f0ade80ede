import Module from 'node:module';

import type { SceneRow } from '../../src/navigation/sceneRow';

/** The app's table of scenes. The theme needs a window, and the table takes only its colours. */
export function sceneRows(): readonly SceneRow[] {
  const loader = Module as unknown as { _load: (name: string, ...rest: unknown[]) => unknown };
  const load = loader._load;
  const colours = { ...require('../../src/theme/Colors'), ...require('../../src/theme/Themes') };
  loader._load = (name, ...rest) => (name === '@/theme' ? colours : load(name, ...rest));
  try {
    return require('../../src/components/AppNavigator/sceneTable').sceneRows;
  } finally {
    loader._load = load;
  }
}
