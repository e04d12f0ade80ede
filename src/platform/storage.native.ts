import { Storage } from 'expo-sqlite/kv-store';

import type { TextStorage } from './storage.types';

export const storage: TextStorage = {
  get: (key) => Storage.getItemAsync(key),
  set: (key, value) => Storage.setItemAsync(key, value),
  remove: (key) => Storage.removeItem(key),
};
