import { storage } from './storage';
import type { TextStorage } from './storage.types';

/**
 * Holds what the phone has no room for until the app closes: a full phone keeps nobody out, and what is done on it
 * still reaches the backend. For small things that the app needs to work and can have again.
 */
export function holdUnwritten(entries: TextStorage) {
  const held = new Map<string, string>();
  return {
    /** What is only held goes with the app. */
    isOnlyHeld: (key: string): boolean => held.has(key),
    get: async (key: string) => held.get(key) ?? entries.get(key),
    async set(key: string, value: string) {
      held.set(key, value);
      // Where there is room for this one, there may be for those that had to wait.
      for (const [name, text] of held) {
        const written = await entries.set(name, text).then(
          () => text,
          () => undefined,
        );
        if (held.get(name) === written) held.delete(name);
      }
    },
    async remove(key: string) {
      held.delete(key);
      await entries.remove(key);
    },
  };
}

export const heldStorage = holdUnwritten(storage);
