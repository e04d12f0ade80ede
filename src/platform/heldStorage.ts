import { createQueue } from './queue';
import { storage } from './storage';
import type { TextStorage } from './storage.types';

/**
 * Holds what the phone has no room for until the app closes: a full phone keeps nobody out, and what is done on it
 * still reaches the backend. For small things that the app needs to work and can have again.
 */
export function holdUnwritten(entries: TextStorage) {
  const held = new Map<string, string>();
  /** Phones write side by side what is asked of them at once, and an older text could end up on top. */
  const inTurn = createQueue();
  async function writeHeld(): Promise<void> {
    // As it is now: a text that comes later may follow a removal that has yet to have its turn.
    const due = [...held];
    await inTurn(async () => {
      for (const [name, text] of due) {
        const written = await entries.set(name, text).then(
          () => text,
          () => undefined,
        );
        if (held.get(name) === written) held.delete(name);
      }
    });
  }
  return {
    /** For a moment at which there may be room again. */
    writeHeld,
    /** What is only held goes with the app. */
    isOnlyHeld: (key: string): boolean => held.has(key),
    get: async (key: string) => held.get(key) ?? entries.get(key),
    async set(key: string, value: string) {
      held.set(key, value);
      await writeHeld();
    },
    async remove(key: string) {
      held.delete(key);
      await inTurn(() => entries.remove(key));
    },
  };
}

export const heldStorage = holdUnwritten(storage);
