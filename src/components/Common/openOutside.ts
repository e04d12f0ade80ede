import { Translation } from '@/locales';
import { arrangeString } from '@/locales/placeholders';
import { openLink } from '@/platform/links';
import { showAlert } from '@/state/alerts';

/** Opens an address outside the app, and says so when the phone cannot. */
export const openOutside = async (address: string): Promise<void> => {
  if (await openLink(address)) return;
  // A call needs no internet, and another phone can make it.
  const number = /^tel:(.+)/.exec(address)?.[1];
  showAlert({
    title: number
      ? arrangeString(Translation('components_Common_openOutside_1'), number)
      : Translation('components_Home_ResourceModal_unreachable'),
    buttons: [
      {
        text: Translation('components_Home_ResourceModal_retry'),
        onPress: () => void openOutside(address),
      },
      { text: Translation('component_key_CLOSE') },
    ],
  });
};
