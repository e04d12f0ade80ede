import { useEffect, useState, type ComponentType } from 'react';
import { View } from 'react-native';
import { SetupAppLocale } from '@/locales';
import { Loading } from './Loading';

/**
 * Nothing that looks a text up may load before the texts are there: tables all over the app take their
 * wording once, when they load.
 */
export const LocaleGate = () => {
  const [Main, setMain] = useState<ComponentType>();

  useEffect(() => {
    SetupAppLocale(() => {
      void import('./MainComponent').then(({ MainComponent }) => setMain(() => MainComponent));
    });
  }, []);

  return <View style={{ flex: 1 }}>{Main ? <Main /> : <Loading />}</View>;
};
