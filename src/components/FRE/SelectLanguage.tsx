import { useDispatch } from 'react-redux';
import { useScreenFrame } from '@/components/Common/Screen';
import { GetCurrentLocale, SaveNewLocale } from '@/locales';
import { restartApp } from '@/platform/restart';
import { persistor, setShowSelectLanguageScreen } from '@/state';
import { LanguageChoice } from './LanguageChoice';

interface Props {
  setShowSelectLanguage: (show: boolean) => void;
}

/** The first screen of a new phone. */
export const SelectLanguage = ({ setShowSelectLanguage }: Props) => {
  useScreenFrame({ source: 'src/components/FRE/SelectLanguage' });

  /** The answer is safely written before the restart, or the question would come again in the new language. */
  const done = async (locale: string) => {
    if (locale === GetCurrentLocale()) return setShowSelectLanguage(false);
    await SaveNewLocale(locale, () => {});
    setShowSelectLanguage(false);
    await persistor.flush();
    await restartApp();
  };

  return <LanguageChoice screen="SelectLanguage" onDone={done} />;
};

export const SelectLanguageOption = () => {
  const dispatch = useDispatch();
  return <SelectLanguage setShowSelectLanguage={(show) => setShowSelectLanguageScreen(show)(dispatch)} />;
};
