import type { ComponentType } from 'react';
import { SetupAppLocale } from '@/locales';

/**
 * Nothing that looks a text up may load before the texts are there: tables all over the app take their
 * wording once, when they load. Nothing shows before the person's own state is back either.
 */
export const loadMain = async (): Promise<ComponentType> => {
  await new Promise<void>(SetupAppLocale);
  const [{ MainComponent }, { persistor }] = await Promise.all([import('./MainComponent'), import('@/state')]);
  await persistor.restored;
  return MainComponent;
};
