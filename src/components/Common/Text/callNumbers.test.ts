import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { HELPLINE, callAddress, numberIn, numberInLetter } from './callNumbers';

test.each([
  ['Call 112, or 1800-891-4416 (14416). Women: 181.', ['112', '1800-891-4416', '14416', '181']],
  ['112ಕ್ಕೆ ಕರೆ ಮಾಡಿ', ['112']],
  ['Flat 1120, 080-112, 080 2699 1098, 9 questions', []],
])('in "%s" these are helplines: %j', (words, helplines) => {
  expect(words.split(HELPLINE).filter((_, at) => at % 2)).toEqual(helplines);
});

/** The same for all ways to dial one number. Without its plus, a number abroad would pass for one at home. */
const subscriber = (number: string) =>
  number
    .replace(/[^\d+]/g, '')
    .replace(/^00/, '+')
    .replace(/^(?:0|\+?91)(?=\d{10}$)/, '');

test('reads the number that anybody would call in what people write, and no other', () => {
  const [, ...lines] = readFileSync(`${import.meta.dirname}/numbersAsWritten.tsv`, 'utf8')
    .trim()
    .split('\n');
  const faults = lines.flatMap((line) => {
    const [where, words = '', wanted = ''] = line.split('\t');
    const read = where === 'contact' ? numberIn : numberInLetter;
    const found = read(words.replaceAll('\\n', '\n'))?.dialled ?? 'none';
    return wanted.split(' or ').map(subscriber).includes(subscriber(found)) ? [] : [`${line}: ${found}`];
  });
  expect(faults).toEqual([]);
});

test.each([
  ['98450 12345', 'tel:+919845012345'],
  ['098450 12345', 'tel:+919845012345'],
  ['(+91) 098450 12345', 'tel:+919845012345'],
  ['91 98450 12345', 'tel:+919845012345'],
  ['೯೮೪೫೦ ೧೨೩೪೫', 'tel:+919845012345'],
  ['080/2345 6789', 'tel:+918023456789'],
  // Without the country's code, a phone takes these for a mobile number, or for one in another city.
  ['8023456789', 'tel:+918023456789'],
  ['80-23456789', 'tel:+918023456789'],
  ['824-2212345', 'tel:+918242212345'],
  ['+44 (0) 7911 123456', 'tel:+447911123456'],
])('"%s" is dialled so that it gets through', (words, address) => {
  expect(callAddress(numberIn(words)!.dialled)).toBe(address);
});
