/*
 * Checks the reading of typed minutes and the frames of a breath against tables of examples,
 * chosen around the edges.
 */
import { expect, it } from 'vitest';
import { FRAMES, frameAt, minutesIn } from './timing';

it.each<readonly [string, number | undefined]>([
  ['01', 1],
  ['60', 60],
  ['5 ', 5],
  ['1.5', 1],
  ...['', '0', '00', '.', '.5', '-2', '61', '60.5', '1e1', '0x10', 'Infinity', '2 min'].map(
    (typed) => [typed, undefined] as const,
  ),
])('takes "%s" for %s minutes', (typed, minutes) => {
  expect(minutesIn(typed)).toBe(minutes);
});

// A breath has 15 frames, so second 16 starts the next one, and second 600 gives (600 - 1) % 15 =
// 14, the last frame.
it.each([
  [0, 'in 1'],
  [1, 'in 1'],
  [5, 'in 5'],
  [6, 'hold 1'],
  [9, 'hold 4'],
  [10, 'out 1'],
  [15, 'out 6'],
  [16, 'in 1'],
  [600, 'out 6'],
])('second %i of the breathing is "%s"', (second, shown) => {
  const { part, count } = FRAMES[frameAt(second)]!;
  expect(`${part} ${count}`).toBe(shown);
});
