/*
 * Pins down how `room` cuts, counts and names the end of a text when letters and words compete as
 * measures. The Kannada and emoji samples have more code units than visible letters, so measuring
 * by `length` would fail them.
 */
import { expect, test } from 'vitest';
import { countIn, endOf, fitting } from './room';

// With 5 letters the cut falls after the second blank, which is trimmed, so the result equals that
// for 4.
test('a text ends with a whole letter, and with no blank', () => {
  expect(fitting('ನಾನು ಸ್ತ್ರೀ', { letters: 4 })).toBe('ನಾನು ಸ್ತ್ರೀ');
  expect(fitting('ನಾನು ಸ್ತ್ರೀ ಶಕ್ತಿ', { letters: 4 })).toBe('ನಾನು ಸ್ತ್ರೀ');
  expect(fitting('ನಾನು ಸ್ತ್ರೀ ಶಕ್ತಿ', { letters: 5 })).toBe('ನಾನು ಸ್ತ್ರೀ');
  expect(fitting('all well 👩‍👧', { letters: 10 })).toBe('all well 👩‍👧');
});

test('so many words as were promised are kept, however long they are, and a long line of short ones too', () => {
  const long = Array.from({ length: 6 }, () => 'unbelievable').join(' ');
  expect(fitting(long, { letters: 5, words: 5 })).toBe(long.slice(0, -' unbelievable'.length));
  expect(fitting('I am not OK', { letters: 8, words: 1 })).toBe('I am not');
  expect(fitting('  ', { letters: 1, words: 3 })).toBe('');
});

// At 0.8 of five words the count starts at the fourth: 4/5 shows, three words give nothing.
test('the count shows near the end, in the measure that leaves more', () => {
  expect(countIn('abcdefg', { letters: 10 }, 0.8)).toBeUndefined();
  expect(countIn('ಸ್ತ್ರೀ', { letters: 5 }, 0.8)).toBeUndefined();
  expect(countIn('abcdefgh', { letters: 10 }, 0.8)).toBe('8/10');
  expect(countIn('', { letters: 10 }, 0)).toBe('0/10');
  expect(countIn('nobody ever calls me', { letters: 5, words: 5 }, 0.8)).toBe('4/5');
  expect(countIn('nobody ever calls', { letters: 5, words: 5 }, 0.8)).toBeUndefined();
  expect(countIn('I am not OK', { letters: 12, words: 2 }, 0.8)).toBe('11/12');
});

// The last 24 letters begin with "ied ", a broken word that is dropped.
test('a text is known by its last words', () => {
  expect(endOf('Dear me, you have carried this for long enough')).toBe('this for long enough');
  expect(endOf('ಸ್ತ್ರೀ')).toBe('ಸ್ತ್ರೀ');
});
