/*
 * Tests printing from both ends: one test prints a whole PDF and searches its bytes for links, the
 * others call runsOf and wrap alone, so fonts and line breaks are checked without drawing.
 */
import { expect, test } from 'vitest';

import { runsOf, wrap } from './lines';
import { print } from './print';

test('whoever reads a helpline’s number can call it with a tap', async () => {
  const text = '# ಸಹಾಯ\n\nಈಗಲೇ 112ಕ್ಕೆ ಕರೆ ಮಾಡಿ. ಮಾತಾಡಲು 1800-891-4416.\n\n- 3,000 ರೂಪಾಯಿ, 10ನೇ ತಾರೀಕು\n- ಮಕ್ಕಳಿಗೆ 1098';
  const pdf = (await print(text, 'kn')).toString('latin1');
  expect([...pdf.matchAll(/URI \((.+?)\)/g)].map(([, link]) => link)).toEqual([
    'tel:112',
    'tel:18008914416',
    'tel:1098',
  ]);
});

test('each script is drawn whole, by a font that has its letters', () => {
  const drawn = runsOf('“ಆ್ಯಪ್‌ನಲ್ಲಿ 14416ಕ್ಕೆ”').map(({ font, text }) => `${font} ${text}`);
  expect(drawn).toEqual(['plain “', 'plainKannada ಆ್ಯಪ್‌ನಲ್ಲಿ ', 'bold 14416', 'plainKannada ಕ್ಕೆ', 'plain ”']);
});

test.each([
  ['Call Tele-MANAS on 14416 together', 12, ['Call', 'Tele-MANAS', 'on 14416', 'together']],
  ['यही एक रास्ता बचा है।', 18, ['यही एक रास्ता', 'बचा है।']],
  ['I dried it,\nand I put it back.', 40, ['I dried it,', 'and I put it back.']],
])('"%s" in lines of %i letters', (text, width, lines) => {
  // Every letter counts as 1 wide here. In the Hindi verse "बचा" alone would still fit at 17 of
  // 18, but it is tied to the short last word, which makes 21, so both move down.
  expect(wrap(text, width, (line) => line.length)).toEqual(lines);
});
