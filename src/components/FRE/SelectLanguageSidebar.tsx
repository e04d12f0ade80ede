import { NavigationScenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { SaveNewLocale } from '@/locales';
import { restartApp } from '@/platform/restart';
import { persistor } from '@/state';
import { LanguageChoice } from './LanguageChoice';

/** The same choice, from the side drawer. */
export const SelectLanguageSidebar = () => {
  const done = async (locale: string) => {
    // A full phone could not keep what is being written through the restart, so there the language stays.
    await persistor.flush();
    let changed = false;
    await SaveNewLocale(locale, () => {
      changed = true;
    });
    router.jump(NavigationScenes.HOME);
    if (!changed) return;
    await persistor.flush();
    await restartApp();
  };
  return <LanguageChoice screen="SelectLanguageSidebar" onDone={done} />;
};
