/*
 * Checks the borders between weeks: 7.9 days still count as week one, and 8 begin week two.
 */
import { expect, it } from 'vitest';

import { weekSince } from './period';

it.each([
  [-2, 1],
  [7.9, 1],
  [8, 2],
  [21, 3],
  [22, 4],
  [45, 4],
])('counts %d days after the first pick as week %i', (days, week) => {
  expect(weekSince(new Date(Date.now() - days * 86_400_000).toISOString())).toBe(week);
});
