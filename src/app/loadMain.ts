import type { ComponentType } from 'react';
import { SetupAppLocale } from '@/locales';

/**
 * Nothing that looks a text up may load before the texts are there: tables all over the app take their
 * wording once, when they load. Nothing shows before the person's own state is back either.
 */
const load = async (): Promise<ComponentType> => {
  await new Promise<void>(SetupAppLocale);
  const [{ MainComponent }, { persistor }] = await Promise.all([import('./MainComponent'), import('@/state')]);
  await persistor.restored;
  return MainComponent;
};

let main: Promise<ComponentType> | undefined;

/** Once for all windows: a phone whose language has changed opens a new one, and half of the texts would follow it. */
export const loadMain = (): Promise<ComponentType> => (main ??= load());
