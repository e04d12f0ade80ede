/*
 * Pins down that fractions are cut off, not rounded, and that 3725 seconds leave 125, shown as
 * 2:05.
 */
import { expect, test } from 'vitest';
import { secondsToDuration } from './secondsToDuration';

test.each([
  [0, '0:00'],
  [59.9, '0:59'],
  [65.4, '1:05'],
  [600, '10:00'],
  [3725, '2:05'],
])('%d seconds show as %s', (seconds, shown) => {
  expect(secondsToDuration(seconds)).toBe(shown);
});
