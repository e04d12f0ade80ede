import { defaultDatabaseDirectory } from 'expo-sqlite';
import { Storage } from 'expo-sqlite/kv-store';
import { Platform } from 'react-native';

import { noteFailure } from './debugLog';
import type { TextStorage } from './storage.types';

export const storage: TextStorage = {
  get: (key) => Storage.getItemAsync(key),
  set: (key, value) => Storage.setItemAsync(key, value),
  remove: (key) => Storage.removeItem(key),
};

/** An iPhone copies an app's documents to iCloud unless they are marked. A folder's mark holds for all in it. */
async function keepOutOfBackups() {
  // The first reading makes the folder.
  await storage.get('APP_LANG_KEY');
  // Named at the top, the library's thirty modules would run at every start, on Android too.
  const { default: BlobUtil } = await import('react-native-blob-util');
  await BlobUtil.ios.excludeFromBackupKey(encodeURI(defaultDatabaseDirectory));
}

if (Platform.OS === 'ios') keepOutOfBackups().catch(noteFailure('The store was not kept out of backups'));
