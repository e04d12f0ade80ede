/*
 * Runs the persistor between a small Redux store and a storage in memory, and looks at what
 * reaches "root" and when. The store holds whatever was put last, so a plain number or text can
 * stand for the tree. Timers are faked: pauses and retries pass only when a test advances the
 * clock, and most tests let the start run out before they put anything.
 */
import { legacy_createStore as createStore } from 'redux';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

import { handleKeystroke } from '@/platform/typing';

import { createPersistor } from './persistor';
import { memoryStorage } from '../testing';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

/**
 * Handing in the storage of an earlier run plays a second start of the app on the same phone.
 */
function start(storage = memoryStorage()) {
  const store = createStore((count: unknown = 0, action: { type: string; payload?: unknown }) =>
    action.type === 'put' ? action.payload : count,
  );
  const put = (payload: unknown) => void store.dispatch({ type: 'put', payload });
  const set = vi.spyOn(storage, 'set');
  const keeper = {
    admit: async (stored: unknown) => {
      // Whatever was stored goes straight into the store, so a state that is still 0 shows that
      // nothing was admitted.
      put(stored);
      return true;
    },
    makeWay: vi.fn(async () => {}),
    confirm: async () => store.getState(),
  };
  return { store, storage, put, set, keeper, persistor: createPersistor(store, storage, keeper) };
}

it('brings back what the last run wrote, also when the first reads fail', async () => {
  const first = start();
  await vi.runAllTimersAsync();
  first.put(4);
  await vi.runAllTimersAsync();

  first.storage.fail('get', 2);
  const second = start(first.storage);
  await vi.runAllTimersAsync();
  await second.persistor.restored;
  expect(second.store.getState()).toBe(4);

  // The start itself dispatches much that changes nothing.
  second.put(4);
  await vi.runAllTimersAsync();
  // Just one write may be listed, so putting the value that the store already holds must not add
  // another.
  expect(second.set.mock.calls).toEqual([['root', '4']]);
});

it('writes what keys store when the typing pauses, and anything else without waiting for that', async () => {
  const { put, set } = start();
  await vi.runAllTimersAsync();
  for (const typed of ['A', 'Am', 'Amm']) {
    handleKeystroke(() => put(typed));
    await vi.advanceTimersByTimeAsync(1000);
  }
  // Three seconds have passed since the first key, yet a lone key is written within 2.5 seconds
  // further down: each key starts the wait anew.
  expect(set).not.toHaveBeenCalled();

  put('a saved note');
  await vi.advanceTimersByTimeAsync(400);
  expect(set).toHaveBeenLastCalledWith('root', '"a saved note"');

  handleKeystroke(() => put('Amma'));
  await vi.advanceTimersByTimeAsync(2500);
  expect(set).toHaveBeenLastCalledWith('root', '"Amma"');
});

it.each(['{"cut off', ''])('starts afresh from a damaged tree (%j) and keeps what follows', async (root) => {
  const { store, put, storage, persistor } = start(memoryStorage({ root }));
  await vi.runAllTimersAsync();
  await persistor.restored;
  expect(store.getState()).toBe(0);

  put(1);
  await vi.runAllTimersAsync();
  // The read begins before the timers run and is awaited after, as an answer that needs a faked
  // timer would never come to an await placed first.
  const read = storage.get('root');
  await vi.runAllTimersAsync();
  expect(await read).toBe('1');
});

it('writes over a tree that it could not read only once way is made', async () => {
  const storage = memoryStorage({ root: '{"a":"letter"}' });
  // One failure more than the start gets over in the first test, so the tree counts as unreadable
  // though its text is whole.
  storage.fail('get', 3);
  const { put, set, keeper } = start(storage);
  keeper.makeWay.mockRejectedValueOnce(new Error('No room'));
  await vi.runAllTimersAsync();
  put(1);
  await vi.advanceTimersByTimeAsync(1000);
  expect(set).not.toHaveBeenCalled();
  await vi.runAllTimersAsync();
  expect(keeper.makeWay).toHaveBeenLastCalledWith('{"a":"letter"}');
  expect(set.mock.calls).toEqual([['root', '1']]);
});

it('lets a hiccup pass, and warns once for each spell of failing saves', async () => {
  const { put, storage, persistor } = start();
  const warn = vi.fn();
  persistor.watchFailures(warn);
  await vi.runAllTimersAsync();
  // The warnings are counted from the start of the test: the last row expects 2 in all, one of
  // them new. A single failure stays silent, three in a row do not.
  for (const [failures, warnings] of [
    [1, 0],
    [20, 1],
    [3, 2],
  ] as const) {
    storage.fail('set', failures);
    put(failures);
    await vi.runAllTimersAsync();
    expect(warn).toHaveBeenCalledTimes(warnings);
  }
});

it('writes a run of changes once, and again later when the phone refuses', async () => {
  const { put, set, storage } = start();
  await vi.runAllTimersAsync();
  [1, 2, 3].forEach(put);
  await vi.runAllTimersAsync();
  expect(set.mock.calls).toEqual([['root', '3']]);

  storage.fail('set', 2);
  put(5);
  await vi.runAllTimersAsync();
  // Two refused attempts and the one that succeeds; slice leaves out the earlier write of 3.
  expect(set.mock.calls.slice(1)).toEqual([
    ['root', '5'],
    ['root', '5'],
    ['root', '5'],
  ]);
});

it('flushes the latest tree, also one that changes while an older one is being written', async () => {
  const { put, set, persistor } = start();
  await vi.runAllTimersAsync();
  put(1);
  const flushed = persistor.flush();
  // Advancing by nothing lets the flush get under way with 1 before 2 is put.
  await vi.advanceTimersByTimeAsync(0);
  put(2);
  await vi.advanceTimersByTimeAsync(5);
  await flushed;
  expect(set.mock.lastCall).toEqual(['root', '2']);
});

it('says so when a flush cannot be had', async () => {
  const { put, storage, persistor } = start();
  await vi.runAllTimersAsync();
  put(1);
  storage.fail('set', 50);
  // The expectation is attached before the clock moves, or the rejection would come while nobody
  // handles it.
  const flushed = expect(persistor.flush()).rejects.toThrow('No set');
  await vi.advanceTimersByTimeAsync(2000);
  await flushed;
});
