import * as SecureStore from 'expo-secure-store';

import { heldStorage } from './heldStorage';
import { splitStorage } from './splitStorage';
import type { TextStorage } from './storage.types';

const INSTALL_KEY = 'installId';

/**
 * The iPhone's keychain outlives the app. Entries are filed under a name made anew by each install,
 * so whoever installs the app next never meets the tokens of the person before.
 */
async function readOrMakeInstallId(): Promise<string> {
  const known = await heldStorage.get(INSTALL_KEY);
  if (known) return known;
  const made = `pelorin-${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}`;
  await heldStorage.set(INSTALL_KEY, made);
  return made;
}

let options: Promise<SecureStore.SecureStoreOptions> | undefined;

function storeOptions(): Promise<SecureStore.SecureStoreOptions> {
  options ??= readOrMakeInstallId().then(
    (keychainService) => ({
      keychainService,
      keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
    }),
    (error: unknown) => {
      options = undefined;
      throw error;
    },
  );
  return options;
}

const entries: TextStorage = {
  get: async (key) => SecureStore.getItemAsync(key, await storeOptions()),
  set: async (key, value) => SecureStore.setItemAsync(key, value, await storeOptions()),
  remove: async (key) => SecureStore.deleteItemAsync(key, await storeOptions()),
};

export const secureStorage: TextStorage = splitStorage(entries);
