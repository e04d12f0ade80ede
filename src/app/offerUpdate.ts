/*
 * Builds one alert whose wording is looked up and handed to showAlert on each call.
 */
import { openOutside } from '@/components/Common/openOutside';
import { config } from '@/config';
import { Translation } from '@/locales';
import { showAlert } from '@/state/alerts';

/**
 * Only the second button has an onPress; void drops whatever openOutside returns.
 */
export const offerUpdate = (): void =>
  showAlert({
    title: Translation('app_update_title'),
    message: Translation('app_update_message'),
    buttons: [
      { text: Translation('app_update_later') },
      { text: Translation('app_update_open'), onPress: () => void openOutside(config.storePage) },
    ],
  });
