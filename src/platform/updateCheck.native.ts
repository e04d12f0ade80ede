import { checkForUpdate } from 'expo-in-app-updates';
import { Platform } from 'react-native';

import { noteFailure } from './debugLog';
import type { UpdateCheck } from './updateCheck.types';

/**
 * The library only asks the store. An update that it fetches itself (`startUpdate`) restarts the app the moment it
 * has arrived, whatever the person is in the middle of, and no setting prevents that.
 */
export const InAppUpdate: UpdateCheck = {
  checkUpdate(onFound) {
    if (Platform.OS !== 'android') return;
    checkForUpdate()
      .then(({ updateAvailable, updateInProgress }) => updateAvailable && !updateInProgress && onFound())
      .catch(noteFailure('The update check failed'));
  },
};
