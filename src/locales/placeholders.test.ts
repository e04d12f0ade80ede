/*
 * Pins how placeholders are filled: the first match only, in exact case.
 */
import { expect, test } from 'vitest';

import { arrangeString, maxWord } from './placeholders';

test('a value goes in once and as it stands, whatever characters it holds', () => {
  // In a plain replacement string `$&` would put the placeholder itself back.
  expect(arrangeString('<Some message>, <Some message>', '$& costs $1')).toBe('$& costs $1, <Some message>');
  expect(arrangeString('<some message>', 'x')).toBe('<some message>');
  expect(maxWord('Up to <some number> words', 80)).toBe('Up to 80 words');
});
