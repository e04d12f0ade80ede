/*
 * Checks `mergeTrees` on two copies and their common start: one-sided changes, journals and plain
 * answers.
 */
import { expect, test } from 'vitest';
import { mergeTrees } from './mergeTrees';

const start = { level: { progress: 12.5, responses: {} }, intro: true, posters: [] as string[] };
/**
 * The list under `answer` is what marks a record as a journal entry. Each call makes a new object,
 * so "shared" can only be matched by its contents.
 */
const entry = (text: string) => ({ answer: ['Sat Dec 26 2026', text], prev: null, next: null });

test('what was written on both sides is all there, and progress of either side stays', () => {
  const older = {
    level: { progress: 100, responses: { 0: entry('old'), 1: entry('shared') } },
    intro: false,
    posters: ['one'],
  };
  const newer = {
    level: { progress: 12.5, responses: { 0: entry('shared'), 1: entry('new') } },
    intro: true,
    posters: ['two'],
  };
  // The newer copy's progress and intro equal the start, so the older values stay. Its "shared" is
  // dropped as a duplicate, and "new" moves to key 2.
  expect(mergeTrees(older, newer, start)).toEqual({
    level: { progress: 100, responses: { 0: entry('old'), 1: entry('shared'), 2: entry('new') } },
    intro: false,
    posters: ['one', 'two'],
  });
});

test('answers to the same question are not entries of a journal: the newer one counts', () => {
  const older = { 1: { answer: 'Often' }, 2: { answer: 'Rarely' } };
  expect(mergeTrees(older, { 1: { answer: 'Sometimes' } }, {})).toEqual({
    1: { answer: 'Sometimes' },
    2: { answer: 'Rarely' },
  });
});
