/** Makes the app's icons and its splash picture from the logo: `npm run icons`. */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';

import { dot, pLine } from '@/assets/images/kit/markPaths';
import { cloth } from '@/assets/images/kit/palette';
import { launchChromium } from './browser.ts';

const target = join(import.meta.dirname, '../src/assets/app');

/** `share` is how much of the square the mark fills: Android may cut an adaptive icon to its middle two thirds. */
const pictures = [
  { file: 'icon.png', size: 1024, ground: cloth.indigo, line: cloth.cream, share: 0.62 },
  { file: 'adaptive-icon.png', size: 1024, ground: 'transparent', line: cloth.cream, share: 0.42 },
  { file: 'splash.png', size: 1024, ground: 'transparent', line: cloth.indigo, share: 0.5 },
  // The status bar takes only the shape.
  { file: 'notification.png', size: 96, ground: 'transparent', line: 'white', share: 0.9 },
];

mkdirSync(target, { recursive: true });
const browser = await launchChromium();
for (const { file, size, ground, line, share } of pictures) {
  const page = await browser.newPage({ viewport: { width: size, height: size } });
  const grid = 74 / share;
  await page.setContent(`
    <body style="margin:0;background:${ground}">
      <svg width="${size}" height="${size}" viewBox="${32 - grid / 2} ${61.5 - grid / 2} ${grid} ${grid}">
        <path d="${pLine}" fill="none" stroke="${line}" stroke-width="9" stroke-linecap="round"/>
        <circle cx="${dot.cx}" cy="${dot.cy}" r="${dot.r}" fill="${cloth.marigold}"/>
      </svg>
    </body>`);
  await page.screenshot({ path: join(target, file), omitBackground: true });
  await page.close();
}
await browser.close();
