import { checkForUpdate, startUpdate } from 'expo-in-app-updates';
import { Platform } from 'react-native';

import { noteFailure } from './debugLog';
import type { UpdateCheck } from './updateCheck.types';

async function offerUpdate() {
  const { updateAvailable, flexibleAllowed } = await checkForUpdate();
  // An update that loads in the background: nobody who opens the app in distress is made to wait for one.
  if (updateAvailable && flexibleAllowed) await startUpdate(false);
}

export const InAppUpdate: UpdateCheck = {
  checkUpdate() {
    if (Platform.OS !== 'android') return;
    offerUpdate().catch(noteFailure('The update check failed'));
  },
};
