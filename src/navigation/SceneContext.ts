import { createContext } from 'react';
import type { SceneKey } from './NavigationScenes';

/** Stands by itself, so that the first screen can ask for it without loading the router. */
export const SceneContext = createContext<{ id: string; key: SceneKey } | undefined>(undefined);
