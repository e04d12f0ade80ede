/*
 * Tests how words are cut into cells and how whole puzzles are laid out. The puzzles are built
 * from the real wordings, so a changed word or filler is tested as well. linesOf reads the
 * finished grid from every cell in given directions, and beginsWith looks for a word at the start
 * of such a line.
 */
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

const HURTFUL = {
  'en-in': ['BJ', 'DIE', 'FAT', 'GUN', 'HAG', 'HATE', 'KILL', 'RAPE', 'UGLY', 'WAR'],
  hi: ['शव', 'मर', 'मरे', 'मरो', 'मौत', 'लाश', 'लत', 'ज़हर', 'गणिका', 'गू', 'मल'],
  kn: ['ಶಟ', 'ಶವ', 'ಹೆಣ', 'ಸಾವು', 'ಸಾಯು', 'ಕೊಲೆ', 'ವಿಷ', 'ಚಟ', 'ಚಿತೆ', 'ಘೋರ'],
};

/**
 * Three languages with two word lists each make six puzzles.
 */
const puzzles = (['en-in', 'hi', 'kn'] as const).flatMap((language) => {
  const { negative, positive, filler } = wordings[language];
  return [negative, positive].map(({ words }) => ({ language, words, filler }));
});

/** Every cell with all that follow it, one step across and down at a time. */
const linesOf = (cells: readonly string[], steps: readonly (readonly [number, number])[]) =>
  cells.flatMap((_, from) =>
    steps.map(([across, down]) => {
      const line: string[] = [];
      let [column, row] = [from % SIDE, Math.floor(from / SIDE)];
      while (column >= 0 && column < SIDE && row >= 0 && row < SIDE) {
        line.push(cells[row * SIDE + column]!);
        column += across;
        row += down;
      }
      // The space at the end closes the last cell. Without it "म र" would also be found at the
      // start of "म रे", where the last cell is another syllable.
      return `${line.join(' ')} `;
    }),
  );

const beginsWith = (word: string) => (line: string) => line.startsWith(`${syllablesOf(word).join(' ')} `);

test.each(puzzles)('$language: each of $words stands there once, across or down', ({ words, filler }) => {
  const cells = layOut(words, filler);
  const lines = linesOf(cells, [
    [1, 0],
    [0, 1],
  ]);
  // Lists the words not found exactly once, so a failure names them.
  expect(words.filter((word) => lines.filter(beginsWith(word)).length !== 1)).toEqual([]);
});

test.each(puzzles)('$language: no word that hurts comes about around $words', ({ language, words, filler }) => {
  // Nine pairs of steps, less the pair 0 and 0: it would never leave the grid, and the loop in
  // linesOf would not end. The eight left include backwards and diagonal lines.
  const ways = [-1, 0, 1].flatMap((across) => [-1, 0, 1].map((down) => [across, down] as const));
  const lines = linesOf(
    layOut(words, filler),
    ways.filter(([across, down]) => across !== 0 || down !== 0),
  );
  expect(HURTFUL[language].filter((word) => lines.some(beginsWith(word)))).toEqual([]);
});
