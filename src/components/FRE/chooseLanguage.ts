import { GetCurrentLocale, SaveNewLocale } from '@/locales';
import { restartApp } from '@/platform/restart';
import { persistor, setShowSelectLanguageScreen, store } from '@/state';

/** The answer is safely written before the restart, or the question would come again in the new language. */
export const chooseLanguage = async (locale: string): Promise<void> => {
  const isNew = locale !== GetCurrentLocale();
  if (isNew) await SaveNewLocale(locale, () => {});
  setShowSelectLanguageScreen(false)(store.dispatch);
  if (!isNew) return;
  await persistor.flush();
  await restartApp();
};
