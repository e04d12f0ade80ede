import { hardwareBack } from '@/platform/hardwareBack';
import type { Address } from './address.types';
import type { SceneKey } from './NavigationScenes';
import { currentSceneName } from './router';
import { rowOf } from './sceneTable';
import { open } from './stack';

const BACK_STOP = 'pelorin-back-stop';

export const askedScene: Address['askedScene'] = () => {
  const row = rowOf(new URLSearchParams(window.location.search).get('scene') as SceneKey);
  return row && open(row.key, row.sample);
};

/**
 * The browser's back button is the phone's back key: one spare history entry catches the press, and is put
 * back at once for the next.
 */
const catchBack = (): void => {
  if (window.history.state === BACK_STOP) return;
  window.history.pushState(BACK_STOP, '');
};

let listening = false;

export const followAddress: Address['followAddress'] = () => {
  catchBack();
  window.history.replaceState(BACK_STOP, '', `#${currentSceneName().replace(/^_/, '')}`);
  if (listening) return;
  listening = true;
  window.addEventListener('popstate', () => {
    catchBack();
    hardwareBack.press?.();
    followAddress();
  });
};
