/*
 * Runs `splitStorage` over an in-memory store that refuses odd keys and long values, and that can
 * be told to fail after some writes. The tests look at the texts that come back and at `kept`, the
 * raw entries below, where a part left behind would show.
 */
import { expect, test } from 'vitest';

import { splitStorage } from './splitStorage';

/** A credential store as strict as the phones': few characters in a key, 2048 bytes in a value. */
function strictStore() {
  const kept = new Map<string, string>();
  let writesLeft = Infinity;
  return {
    kept,
    failAfter: (writes: number) => (writesLeft = writes),
    entries: {
      get: async (key: string) => kept.get(key) ?? null,
      set: async (key: string, value: string) => {
        // Bytes are counted, not characters: 500 Kannada letters of three bytes make 1500, and 500
        // emoji of four bytes make 2000, so both fit.
        if (!/^[\w.-]+$/.test(key) || new TextEncoder().encode(value).length > 2048) throw new Error('refused');
        if (writesLeft-- <= 0) throw new Error('the phone went off');
        // Encoding turns half an emoji into a replacement character, so a part cut inside a
        // surrogate pair would come back changed.
        kept.set(key, new TextDecoder().decode(new TextEncoder().encode(value)));
      },
      remove: async (key: string) => void kept.delete(key),
    },
  };
}

test('texts of any length and script come back whole, and nothing stays behind', async () => {
  const { kept, entries } = strictStore();
  const storage = splitStorage(entries);
  for (const text of ['', '#a3', 'x'.repeat(9000), 'ಕನ್ನಡ'.repeat(900), 'a' + '🌧️🙂'.repeat(700), 'short']) {
    await storage.set('googleToken', text);
    expect(await storage.get('googleToken')).toBe(text);
  }
  // The last text, 'short', lies whole under the key itself, so one entry means that all parts of
  // the longer texts are gone.
  expect(kept.size).toBe(1);
  await storage.set('googleToken', 'y'.repeat(5000));
  await storage.remove('googleToken');
  expect(await storage.get('googleToken')).toBeNull();
  expect(kept.size).toBe(0);
});

test('a write that breaks off leaves the old text', async () => {
  const { failAfter, entries } = strictStore();
  const storage = splitStorage(entries);
  await storage.set('authToken', 'old'.repeat(1000));
  // 3000 characters make six parts. Three are written and the fourth throws, before the entry
  // under the key has changed.
  failAfter(3);
  await expect(storage.set('authToken', 'new'.repeat(1000))).rejects.toThrow();
  expect(await storage.get('authToken')).toBe('old'.repeat(1000));
});

test('a read beside a write sees the old text or the new one', async () => {
  const storage = splitStorage(strictStore().entries);
  await storage.set('authToken', 'old'.repeat(1000));
  const [, between, , after] = await Promise.all([
    storage.set('authToken', 'new'.repeat(1000)),
    storage.get('authToken'),
    storage.set('authToken', 'last'),
    storage.get('authToken'),
  ]);
  expect([between, after]).toEqual(['new'.repeat(1000), 'last']);
});

test('an entry that cannot be read any more can be removed', async () => {
  const { kept, entries } = strictStore();
  await splitStorage(entries).set('tokenOwner', 'asha');
  // Only reading fails here. The short text has no parts, so removing the one entry empties the
  // store.
  await splitStorage({ ...entries, get: () => Promise.reject(new Error('Could not decrypt')) }).remove('tokenOwner');
  expect(kept.size).toBe(0);
});
