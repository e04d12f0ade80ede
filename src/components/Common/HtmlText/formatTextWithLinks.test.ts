/*
 * Checks the markup that `formatTextWithLinks` makes from typed text. Each row holds a name, the
 * text, and what is expected between the paragraph tags; one test body runs them all. The rows
 * cover where a web address ends, which number becomes the call link, and that typed markup comes
 * out escaped.
 */
import { expect, test } from 'vitest';

import { formatTextWithLinks } from './formatTextWithLinks';

/**
 * Without `shown`, the same string stands in the attribute and between the tags, so a row with
 * special characters must pass it already escaped, as the last one does.
 */
const link = (address: string, shown = address) =>
  `<a href="${address}" target="_blank" rel="noopener noreferrer">${shown}</a>`;

// What is dialled and what is shown may differ: 1800-891-4416 keeps its hyphens on the page but
// loses them in the link, and ten Kannada digits stay as written while the link has +91 and Latin
// digits. In 112 or 14416 only 112 is linked, because one number is looked for per text.
test.each([
  ['nothing', '', ''],
  [
    'an address up to the next white space',
    'See https://a.org/b?c=1\nnow',
    `See ${link('https://a.org/b?c=1')}<br>now`,
  ],
  ['an address without what follows it', 'Read “http://a.org/b.”', `Read “${link('http://a.org/b')}.”`],
  [
    'only the brackets that an address opens',
    '(http://a.org/Sleep_(medicine)).',
    `(${link('http://a.org/Sleep_(medicine)')}).`,
  ],
  ['a number alone', 'Call 14416 any time', 'Call <a href="tel:14416">14416</a> any time'],
  ['a number in groups', 'Call 1800-891-4416.', 'Call <a href="tel:18008914416">1800-891-4416</a>.'],
  ['a country code', 'On +91 80 4611 0007', 'On <a href="tel:+918046110007">+91 80 4611 0007</a>'],
  [
    'a number as it was written, without the hours',
    'ನನಗೆ ೯೮೪೫೦ ೧೨೩೪೫ 10 am to 5 pm',
    'ನನಗೆ <a href="tel:+919845012345">೯೮೪೫೦ ೧೨೩೪೫</a> 10 am to 5 pm',
  ],
  ['only the first number', '112 or 14416', '<a href="tel:112">112</a> or 14416'],
  ['no number that nobody dials', '2 weeks, 100 mg, 26-12-2026', '2 weeks, 100 mg, 26-12-2026'],
  ['a helpline after another number', 'For 2 weeks: 14416', 'For 2 weeks: <a href="tel:14416">14416</a>'],
  [
    'a helpline after what may be a landline',
    'Receipt 26995000, 3000-4000 steps, 14416',
    'Receipt 26995000, 3000-4000 steps, <a href="tel:14416">14416</a>',
  ],
  ['no number glued to letters', 'room b12 or 3rd_4', 'room b12 or 3rd_4'],
  [
    'digits of an address left alone',
    'https://a.org/2024 or 112',
    `${link('https://a.org/2024')} or <a href="tel:112">112</a>`,
  ],
  ['markup that a person typed', `<b onclick='x'>R&D</b>`, '&lt;b onclick=&#39;x&#39;&gt;R&amp;D&lt;/b&gt;'],
  ['markup inside an address', 'http://a"><script>', link('http://a&quot;&gt;&lt;script&gt;')],
])('links: %s', (_, text, inside) => {
  // Compares the whole string, so a change in the order of attributes or in the escaping fails
  // too. Empty text still gives an empty paragraph.
  expect(formatTextWithLinks(text)).toBe(`<p>${inside}</p>`);
});
