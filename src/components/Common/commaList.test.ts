/*
 * Checks the exact stored text of items without a comma, and the round trip of items that hold
 * commas.
 */
import { expect, test } from 'vitest';
import { joinItems, splitItems } from './commaList';

test.each([
  [[], ''],
  [['tea', 'a walk '], 'tea,a walk '],
  [['', 'ಭಯ', '', ''], ',ಭಯ,,'],
  [['either\\', 'or'], 'either\\,or'],
])('%j has no comma of its own and is kept as it is', (items, kept) => {
  expect(joinItems(items)).toBe(kept);
  expect(splitItems(kept)).toEqual(items);
});

test.each([[['No, never', 'tea, music, rest']], [[',', '', ',,']], [['a\\,b', 'c']]])(
  '%j comes back whole, each item in its place',
  (items) => {
    // 'No, never' must not count as two: three items give three parts.
    expect(joinItems(items).split(',')).toHaveLength(items.length);
    expect(splitItems(joinItems(items))).toEqual(items);
  },
);
