import { useEffect, useState, type ComponentType } from 'react';
import { SetupAppLocale } from '@/locales';
import { Loading } from './Loading';

/** Fetches what an `import()` will run later. The bundler knows it by this name. */
declare const __prefetchImport: (path: string) => void;

/** Most starts are over before anybody could read that the app loads. */
const PATIENCE = 1000;

/**
 * Nothing that looks a text up may load before the texts are there: tables all over the app take their
 * wording once, when they load. Nothing shows before the person's own state is back either.
 */
const loadMain = async () => {
  __prefetchImport('./MainComponent');
  await new Promise<void>(SetupAppLocale);
  const [{ MainComponent }, { persistor }] = await Promise.all([import('./MainComponent'), import('@/state')]);
  await persistor.restored;
  return MainComponent;
};

/** Begun with the entry, while the first frame is on its way. */
const main = loadMain();

export const LocaleGate = () => {
  const [Shown, show] = useState<ComponentType>();

  useEffect(() => {
    const late = setTimeout(() => show(() => Loading), PATIENCE);
    void main.then((MainComponent) => {
      clearTimeout(late);
      show(() => MainComponent);
    });
  }, []);

  return Shown ? <Shown /> : null;
};
