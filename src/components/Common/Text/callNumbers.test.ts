import { expect, test } from 'vitest';
import { splitAtNumbers } from './callNumbers';

test('finds the helplines in a text, and no other number', () => {
  expect(splitAtNumbers('Call 112, or 1800-891-4416 (14416). Women: 181.').filter(({ call }) => call)).toEqual([
    { text: '112', call: 'tel:112' },
    { text: '1800-891-4416', call: 'tel:18008914416' },
    { text: '14416', call: 'tel:14416' },
    { text: '181', call: 'tel:181' },
  ]);
  expect(splitAtNumbers('Flat 1120, 080-112, 9 questions')).toEqual([{ text: 'Flat 1120, 080-112, 9 questions' }]);
});
