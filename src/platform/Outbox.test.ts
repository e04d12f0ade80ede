/*
 * Drives the outbox on fake timers, with a receiver that fails or is slow, to check order, batch
 * size and retries.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { Outbox } from './Outbox';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('items leave in batches, in order, and none is lost or doubled while the receiver fails', async () => {
  const arrived: number[][] = [];
  let isUp = false;
  const outbox = new Outbox<number>(async (items) => {
    if (!isUp) throw new Error('no network');
    arrived.push(items);
    return true;
  }, 1000);
  for (let item = 0; item < 150; item++) outbox.add(item);
  // Tries fail at 1 s and 3 s and the wait doubles, so the next is due at 7 s; the item added at 5
  // s joins that pending timer.
  await vi.advanceTimersByTimeAsync(5000);
  isUp = true;
  outbox.add(150);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(arrived.map((batch) => batch.length)).toEqual([50, 50, 50, 1]);
  expect(arrived.flat()).toEqual(Array.from({ length: 151 }, (_, item) => item));
  expect(vi.getTimerCount()).toBe(0);
});

test('an item that comes during a sending is sent afterwards, even if it says the same', async () => {
  const arrived: string[][] = [];
  const outbox = new Outbox<string>(async (items) => {
    await new Promise((resolve) => setTimeout(resolve, 3000));
    arrived.push(items);
    return true;
  }, 1000);
  outbox.add('first');
  void outbox.flush();
  // The timer set by the first add fires at 1 s, during the sending, and does nothing; the sending
  // ends at 3 s and plans this item for 4 s.
  outbox.add('first');
  await vi.advanceTimersByTimeAsync(20_000);
  expect(arrived).toEqual([['first'], ['first']]);
});
