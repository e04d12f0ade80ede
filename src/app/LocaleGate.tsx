import { useEffect, useState, type ComponentType } from 'react';
import { loadFonts } from '@/platform/fonts';
import { hideSplash } from '@/platform/splash';
import { storage } from '@/platform/storage';
import { CatchAll, failing } from './CatchAll';
import { Loading } from './Loading';
import { loadMain } from './loadMain';

/** Most starts are over before anybody could read that the app loads. */
const PATIENCE = 1000;

/**
 * Neither a language nor anything else was ever kept here. A phone that cannot say is no new one. The tree is asked
 * for last: it may hold years, and is about to be read anyway.
 */
const isNewPhone = async (): Promise<boolean> => {
  for (const key of ['visitNum', 'APP_LANG_KEY', 'root']) {
    if ((await storage.get(key).catch(() => 'unknown')) !== null) return false;
  }
  return true;
};

const loadFirstScreen = async (): Promise<ComponentType> => {
  return (await isNewPhone()) ? (await import('./FirstQuestion')).FirstQuestion : loadMain();
};

let loaded: ComponentType | undefined;

const prepare = (): Promise<ComponentType> =>
  loadFirstScreen()
    .catch(failing)
    .then((screen) => (loaded = screen));

/** Begun with the entry, while the first frame is on its way. If it is there by then, no empty frame comes first. */
let firstScreen = prepare();

export const LocaleGate = () => {
  const [Shown, setShown] = useState(() => loaded);

  useEffect(() => {
    const late = setTimeout(() => setShown(() => Loading), PATIENCE);
    void firstScreen.then((screen) => {
      clearTimeout(late);
      loaded = undefined;
      setShown(() => screen);
    });
    // With larger letters, Android opens a new window before it closes this one. The app has one router and one backup
    // timer, so the next window gets them when this one has let go.
    let close = () => {};
    firstScreen = new Promise<void>((closed) => (close = closed)).then(prepare);
    return close;
  }, []);

  useEffect(() => {
    if (!Shown || Shown === Loading) return;
    hideSplash();
    loadFonts();
  }, [Shown]);

  return <CatchAll>{Shown && <Shown />}</CatchAll>;
};
