import { useEffect, useState, type ComponentType } from 'react';
import { View } from 'react-native';
import { SetupAppLocale } from '@/locales';
import { Loading } from './Loading';

/**
 * Nothing that looks a text up may load before the texts are there: tables all over the app take their
 * wording once, when they load. Nothing shows before the person's own state is back either.
 */
const loadMain = async () => {
  await new Promise<void>(SetupAppLocale);
  const [{ MainComponent }, { persistor }] = await Promise.all([import('./MainComponent'), import('@/state')]);
  await persistor.restored;
  return MainComponent;
};

/** Begun with the entry, so that it goes on while the first picture is drawn. */
const main = loadMain();

export const LocaleGate = () => {
  const [Main, setMain] = useState<ComponentType>();

  useEffect(() => {
    void main.then((loaded) => setMain(() => loaded));
  }, []);

  return <View style={{ flex: 1 }}>{Main ? <Main /> : <Loading />}</View>;
};
