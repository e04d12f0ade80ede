import { useEffect, useState, type ComponentType } from 'react';
import { Home } from '@/components/Home/Home';
import { loadFeatureTexts } from '@/locales';
import { NavigationScenes as Scenes, type SceneKey } from '@/navigation/NavigationScenes';
import type { SceneRow } from '@/navigation/sceneRow';
import type { Inputs } from '@/navigation/stack';

const screens = new Map<SceneKey, ComponentType<Inputs>>();

/**
 * The code of a screen loads when the screen is first opened, and then shows at once. React's own `lazy` would hold
 * it back for a third of a second. Tables take their wording when their code loads, so the texts come first.
 */
export const useScreen = ({ key, screen }: SceneRow): ComponentType<Inputs> | undefined => {
  // The home page belongs to the start: it stands in the first frame, not in the one after it.
  const [loaded, setLoaded] = useState(() => (key === Scenes.HOME ? Home : screens.get(key)));
  useEffect(() => {
    if (loaded) return;
    loadFeatureTexts()
      .then<unknown>(screen)
      .then(
        (component) => {
          screens.set(key, component as ComponentType<Inputs>);
          setLoaded(() => screens.get(key));
        },
        (error: unknown) =>
          setLoaded(() => {
            throw error;
          }),
      );
  }, [loaded, key, screen]);
  return loaded;
};
