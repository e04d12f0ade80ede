import { storage } from './storage.web';

/** A browser has no encrypted store of its own; the browser serves development and tests. */
export const secureStorage = storage;
