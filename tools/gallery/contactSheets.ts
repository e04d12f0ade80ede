/*
 * Lays the pictures of a gallery run out on numbered PNG sheets. One browser page is reused: for
 * each batch of shots it gets new HTML, with the pictures written into it as base64, and is then
 * photographed whole. The names of the sheets come back in order; without shots the list is empty.
 */
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import type { Browser } from 'playwright-core';

export interface Shot {
  name: string;
  file: string;
  isFaulty: boolean;
}

const COLUMNS = 8;
const ON_A_SHEET = 16;
const SCALE = 0.7;

/**
 * A shot whose file does not exist still gets its caption and place, with an empty picture.
 */
const figure = ({ name, file, isFaulty }: Shot, fold: number) => `
  <figure>
    <figcaption${isFaulty ? ' class="faulty"' : ''}>${name}</figcaption>
    <img src="data:image/png;base64,${existsSync(file) ? readFileSync(file, 'base64') : ''}">
    <hr style="top:${fold}px">
  </figure>`;

/** Puts the pictures side by side, a line where the window ends and scrolling begins. */
export async function contactSheets(
  browser: Browser,
  shots: Shot[],
  { target, width, height }: { target: string; width: number; height: number },
): Promise<string[]> {
  // Makes eight columns fill a row exactly. A phone 390 wide is drawn 273 wide, so the page is 8 *
  // 285 + 12 = 2292.
  const page = await browser.newPage({ viewport: { width: COLUMNS * (width * SCALE + 12) + 12, height: 600 } });
  const sheets: string[] = [];
  for (let first = 0; first < shots.length; first += ON_A_SHEET) {
    const name = `sheet-${sheets.length + 1}.png`;
    await page.setContent(`<style>
      body { margin: 12px; display: flex; flex-wrap: wrap; gap: 12px; background: #666; font: 11px sans-serif; align-items: start }
      figure { margin: 0; width: ${width * SCALE}px; position: relative }
      figcaption { height: 16px; color: #fff; white-space: nowrap; overflow: hidden } .faulty { color: #fd6 }
      img { width: 100%; display: block }
      hr { position: absolute; left: -6px; right: -6px; margin: 0; border: 0; border-top: 1px dashed #f0f }
      </style>${shots
        .slice(first, first + ON_A_SHEET)
        .map((shot) => figure(shot, 16 + height * SCALE))
        .join('')}`);
    await page.screenshot({ path: join(target, name), fullPage: true });
    sheets.push(name);
  }
  await page.close();
  return sheets;
}
