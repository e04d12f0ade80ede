/*
 * Pins the counting in scoring.ts: totals at the start and at both ends of a scale, the points of
 * single answers, the limit for the first report, and the shape in which answers are kept.
 */
import { expect, test } from 'vitest';
import { checkAnswer, checkShowFirstReport, scoreOf, scorings, toResponses, type Scoring } from './scoring';

const { SC, MW, MA } = scorings;

/** Every statement answered with the same stop, counted from 1. */
const answering = ({ questions, labels }: Scoring, stop: number) =>
  Object.fromEntries(questions.map((_, at) => [at + 1, { answer: labels[stop - 1]! }]));

// Where no statement is kind, stop 1 gives 5 points: MW starts there, so 5 × 5 = 25, while MA
// starts at 3 and gets 5 × 3 = 15. SC has six of either sort, so both ends give 6 × 1 + 6 × 5 =
// 36.
test.each([
  ['Self Criticality', SC, 36, [36, 36]],
  ['Managing Worry', MW, 25, [25, 5]],
  ['Managing Anger', MA, 15, [25, 5]],
])('%s counts an untouched test, and both ends of its scale', (_, scoring: Scoring, untouched, ends) => {
  expect(scoreOf(scoring, answering(scoring, scoring.startStop))).toBe(untouched);
  expect([1, 5].map((stop) => scoreOf(scoring, answering(scoring, stop)))).toEqual(ends);
});

test('agreeing with a harsh statement weighs, agreeing with a kind one relieves', () => {
  const points = Array.from({ length: 12 }, (_, at) => checkAnswer(SC, at + 1, 'Almost always'));
  expect(points).toEqual([1, 5, 5, 1, 5, 5, 5, 1, 1, 5, 1, 1]);
  expect(checkAnswer(SC, 1, 'Now and then')).toBe(0);
});

test('half of the points still gives the report for those who carry a lot', () => {
  // The limit is an average of 2.5, itself included: 30 / 12 meets it, 31 / 12 is above.
  expect([30, 31].map((score) => checkShowFirstReport(SC, score))).toEqual([true, false]);
  expect([12, 13].map((score) => checkShowFirstReport(MW, score))).toEqual([true, false]);
});

test('answers are kept by number, with the questions around them', () => {
  const questions = ['quid1', 'quid2'].map((id) => ({ id, text: '', answers: [] }));
  expect(toResponses(questions, { quid1: { value: 'Almost never' }, quid2: { value: ' ' } })).toEqual({
    1: { answer: 'Almost never', prev: null, next: 'quid2' },
    2: { answer: ' ', prev: 'quid1', next: null },
  });
});
