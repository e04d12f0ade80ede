import { expect, test } from 'vitest';
import { readTable } from '../../../../tools/numbers';
import { callAddress, numberIn, splitAtNumbers } from './callNumbers';

test('finds the helplines in a text, and no other number', () => {
  expect(splitAtNumbers('Call 112, or 1800-891-4416 (14416). Women: 181.').filter(({ call }) => call)).toEqual([
    { text: '112', call: 'tel:112' },
    { text: '1800-891-4416', call: 'tel:18008914416' },
    { text: '14416', call: 'tel:14416' },
    { text: '181', call: 'tel:181' },
  ]);
  expect(splitAtNumbers('112ಕ್ಕೆ ಕರೆ ಮಾಡಿ').filter(({ call }) => call)).toEqual([{ text: '112', call: 'tel:112' }]);
  for (const words of ['Flat 1120, 080-112, 9 questions', 'Dr Rao, room 112', '98450 12345']) {
    expect(splitAtNumbers(words)).toEqual([{ text: words }]);
  }
});

test('reads the number that anybody would call in what people write, and no other', () => {
  expect(readTable(`${import.meta.dirname}/numbersAsWritten.tsv`).faults).toEqual([]);
});

test.each([
  ['98450 12345', 'tel:9845012345'],
  ['098450 12345', 'tel:09845012345'],
  ['(+91) 098450 12345', 'tel:+919845012345'],
  ['91 98450 12345', 'tel:+919845012345'],
  ['೯೮೪೫೦ ೧೨೩೪೫', 'tel:9845012345'],
  ['080/2345 6789', 'tel:08023456789'],
  // A phone takes these for a mobile number, or for one in another city.
  ['8023456789', 'tel:08023456789'],
  ['80-23456789', 'tel:08023456789'],
  ['+44 (0) 7911 123456', 'tel:+447911123456'],
])('"%s" is dialled so that it gets through', (words, address) => {
  expect(callAddress(numberIn(words)!.dialled)).toBe(address);
});
