/*
 * Checks that holdUnwritten keeps the order in which writes and removals were asked for, even when
 * the storage beneath would finish the later ones sooner.
 */
import { expect, it } from 'vitest';

import { holdUnwritten } from './heldStorage';

it.each([
  { asked: ['old', null], stands: undefined },
  { asked: ['old', null, 'new'], stands: 'new' },
])('of $asked at once the last stands, though a phone may take longest over the first', async ({ asked, stands }) => {
  const stored = new Map<string, string>();
  let wait = 20;
  const slowly = async (deed: () => unknown) => {
    // Waits shrink from call to call, 16, 12, 8 ms and so on, so writes side by side would end in
    // reverse.
    await new Promise((goOn) => setTimeout(goOn, (wait -= 4)));
    deed();
  };
  const held = holdUnwritten({
    get: async (key) => stored.get(key) ?? null,
    set: (key, text) => slowly(() => stored.set(key, text)),
    remove: (key) => slowly(() => stored.delete(key)),
  });
  // Writing 'other' after each change must not bring a removed note back.
  await Promise.all(
    asked.flatMap((text) => [text === null ? held.remove('note') : held.set('note', text), held.set('other', '')]),
  );
  expect(stored.get('note')).toBe(stands);
});
