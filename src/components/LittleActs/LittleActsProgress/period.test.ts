import { afterEach, expect, it, vi } from 'vitest';

import { aMonthAgo } from '@/state/littleActs';
import { monthText, weekSince } from './period';

afterEach(() => vi.useRealTimers());

it.each([
  ['2025-01-15T10:00', '2024-12'],
  ['2024-03-31T23:59', '2024-02'],
  ['2024-12-01T00:00', '2024-11'],
])('asks on %s at first for %s', (now, month) => {
  vi.setSystemTime(new Date(now));
  expect(monthText(aMonthAgo())).toBe(month);
});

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
