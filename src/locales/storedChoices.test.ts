import { expect, it } from 'vitest';

import { inTodaysWords } from './storedChoices';

it.each([
  { stored: ['ಸಂಗೀತ', 'Knitting', 'A warm bath'], read: ['Music', 'Knitting', 'A warm bath'] },
  { stored: ['ಸಂಗೀತ', 'संगीत', 'Music'], read: ['Music'] },
  { stored: ['Knitting', 'Knitting', ''], read: ['Knitting', 'Knitting', ''] },
  // Known as a way to ground oneself, but not on offer here.
  { stored: ['ಎಣಿಕೆ'], read: ['ಎಣಿಕೆ'] },
])('of $stored an English reader sees $read', ({ stored, read }) => {
  expect(inTodaysWords(stored, ['Music', 'A warm bath'])).toEqual(read);
});
