import { expect, test } from 'vitest';

import { layOut, SIDE, syllablesOf } from './grid';
import { wordings } from './words';

test.each([
  ['BRAVE', 'B R A V E'],
  ['हिम्मती', 'हि म्म ती'],
  ['क़ाबिल', 'क़ा बि ल'],
  ['इंसान', 'इं सा न'],
  ['ಸಾಮರ್ಥ್ಯ', 'ಸಾ ಮ ರ್ಥ್ಯ'],
  ['ಅಪ್ರಯೋಜಕ', 'ಅ ಪ್ರ ಯೋ ಜ ಕ'],
])('%s takes the cells %s', (word, cells) => {
  expect(syllablesOf(word).join(' ')).toBe(cells);
});

const puzzles = Object.entries(wordings).flatMap(([language, { negative, positive, filler }]) =>
  [negative, positive].map(({ words }) => ({ language, words, filler })),
);

test.each(puzzles)('$language: each of $words can be read across or down', ({ words, filler }) => {
  const cells = layOut(words, filler);
  const lines = Array.from({ length: SIDE }).flatMap((_, line) => [
    cells.filter((_cell, at) => Math.floor(at / SIDE) === line),
    cells.filter((_cell, at) => at % SIDE === line),
  ]);
  const isThere = (word: string) =>
    lines.some((line) => ` ${line.join(' ')} `.includes(` ${syllablesOf(word).join(' ')} `));
  expect(words.filter((word) => !isThere(word))).toEqual([]);
});
