import type { Address } from './address.types';
import type { SceneKey } from '@/navigation/NavigationScenes';
import { currentSceneName } from '@/navigation/router';
import { rowOf } from './sceneTable';
import { open } from '@/navigation/stack';

export const askedScene: Address['askedScene'] = () => {
  const row = rowOf(new URLSearchParams(window.location.search).get('scene') as SceneKey);
  return row && open(row.key, { ...row.sample });
};

export const followAddress: Address['followAddress'] = () =>
  window.history.replaceState(window.history.state, '', `#${currentSceneName().replace(/^_/, '')}`);

// A press of the browser's back button that led nowhere has changed the address all the same.
window.addEventListener('popstate', followAddress);
