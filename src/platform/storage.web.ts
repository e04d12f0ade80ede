/*
 * Keeps texts in the browser's local storage; as the methods are async, a thrown error becomes a
 * rejection.
 */
import type { TextStorage } from './storage.types';

export const storage: TextStorage = {
  get: async (key) => window.localStorage.getItem(key),
  set: async (key, value) => window.localStorage.setItem(key, value),
  remove: async (key) => window.localStorage.removeItem(key),
};
