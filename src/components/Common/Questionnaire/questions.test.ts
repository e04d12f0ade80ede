/*
 * Pins the edge cases of two pure helpers: the band that a score falls into, and the ids on either
 * side of a question.
 */
import { expect, test } from 'vitest';
import { band, neighbours, scale } from './questions';

test('a band reaches up to and including its end', () => {
  const bands = [
    [4, 'minimal'],
    [9, 'mild'],
    [27, 'severe'],
  ] as const;
  // 99 lies past the last end, 27, and still gives 'severe', because `band` falls back on the last
  // entry.
  expect([0, 4, 5, 9, 10, 27, 99].map((score) => band(score, bands))).toEqual([
    'minimal',
    'minimal',
    'mild',
    'mild',
    'severe',
    'severe',
    'severe',
  ]);
});

test('the first and the last question have one neighbour', () => {
  const questions = ['quid1', 'quid2', 'quid3'].map((id) => ({ id, text: '', answers: scale(['Often']) }));
  expect(neighbours(questions, 'quid1')).toEqual({ prev: null, next: 'quid2' });
  expect(neighbours(questions, 'quid3')).toEqual({ prev: 'quid2', next: null });
});
