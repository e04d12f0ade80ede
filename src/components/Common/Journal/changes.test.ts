/*
 * Runs a series of changes over a plain variable that stands in for the store, where each change
 * must see what the one before it laid down.
 */
import { expect, test } from 'vitest';
import { changesTo } from './changes';
import type { Journal } from './entries';

test('changes that follow each other at once all stay', () => {
  let stored: Journal = {};
  const journal = changesTo(
    () => stored,
    (change) => {
      stored = { ...stored, ...change };
    },
  );
  const first = journal.add(['I must'], new Date(2027, 2, 5));
  // The removed entry keeps key 1, so the next two get 2 and 3.
  journal.remove(journal.add(['I never']));
  journal.addAll([['No one'], ['What if']]);
  journal.rewrite(first, ['I must', 'should']);

  const today = expect.any(String);
  expect(stored).toEqual({
    0: { answer: [expect.stringMatching(/^Fri Mar 05 2027/), 'I must', 'should'], prev: null, next: null },
    1: { answer: [today, 'I never'], prev: 'deleted', next: null },
    2: { answer: [today, 'No one'], prev: null, next: null },
    3: { answer: [today, 'What if'], prev: null, next: null },
  });
});
