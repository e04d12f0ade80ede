/*
 * Checks chooseRoute against the route table as a whole, then by single examples, including the
 * two cases that have no route yet.
 */
import { expect, test } from 'vitest';
import { vignetteRoutes } from '@/locales/vignetteRoutes';
import { chooseRoute } from './chooseRoute';

/**
 * Each element doubles the list of sets, so four elements give 16, the empty one included.
 */
const subsets = (all: readonly string[]): string[][] =>
  all.reduce<string[][]>((sets, one) => [...sets, ...sets.map((set) => [...set, one])], [[]]);

test('every possible set of answers has a route of its own', () => {
  // Fifteen non-empty sets and ['5'] alone make 16.
  const fears = [...subsets(['1', '2', '3', '4']).filter((set) => set.length), ['5']];
  const chosen = [
    ...[['1'], ['3'], ['4']].map((feelings) => chooseRoute(feelings, [])),
    ...fears.flatMap((set) => [chooseRoute(['2'], set), chooseRoute(['2', '1'], set)]),
  ];
  // Comparing sorted lists catches a route reached twice as well as one never reached: 3 + 2 × 16
  // = 35 names.
  expect(chosen.sort()).toEqual(Object.keys(vignetteRoutes).sort());
});

test.each([
  [['1'], [], 'firstRoute'],
  [['2'], ['5'], 'sixthRoute'],
  [['1', '2'], ['5'], 'depAnxFifthRoute'],
  [['2'], ['4', '2', '3'], 'AnxietyBCD'],
  [['2', '1'], ['3', '1'], 'DepressionAnxietyAC'],
  [['2'], [], undefined],
  [[], [], undefined],
])('%j and %j lead to %s', (feelings, fears, route) => {
  expect(chooseRoute(feelings, fears)).toBe(route);
});
