import { expect, test } from 'vitest';
import { callAddress, numberIn, splitAtNumbers } from './callNumbers';

test('finds the helplines in a text, and no other number', () => {
  expect(splitAtNumbers('Call 112, or 1800-891-4416 (14416). Women: 181.').filter(({ call }) => call)).toEqual([
    { text: '112', call: 'tel:112' },
    { text: '1800-891-4416', call: 'tel:18008914416' },
    { text: '14416', call: 'tel:14416' },
    { text: '181', call: 'tel:181' },
  ]);
  expect(splitAtNumbers('Flat 1120, 080-112, 9 questions')).toEqual([{ text: 'Flat 1120, 080-112, 9 questions' }]);
});

test.each([
  ['Amma 2: 98450 12345', 'tel:9845012345'],
  ['Amma 2 98450 12345', 'tel:9845012345'],
  ['98450-12345 6 pm onwards', 'tel:9845012345'],
  ['Ravi +91 98450 12345', 'tel:+919845012345'],
  ['98450 12345 98860 54321', 'tel:9845012345'],
  ['Flat 204, clinic (080) 2345 6789', 'tel:08023456789'],
  ['Didi +44 7700 900123', 'tel:+447700900123'],
  ['ಅಮ್ಮ ೯೮೪೫೦ ೧೨೩೪೫', 'tel:9845012345'],
  ['माँ ९८४५० १२३४५', 'tel:9845012345'],
  ['Home 2345 6789', 'tel:23456789'],
  ['Tele-MANAS 14416', 'tel:14416'],
  ['1800-891-4416', 'tel:18008914416'],
  ['104', 'tel:104'],
  ['The warden in room 101', undefined],
  ['Amma', undefined],
])('"%s" is called as %s', (words, address) => {
  const number = numberIn(words);
  expect(number && callAddress(number)).toBe(address);
});
