import { setTimeout as pause } from 'node:timers/promises';

import type { Browser, Page } from 'playwright-core';

import { onSlowPhone, type Start } from './slowPhone';

/** Long enough for the drawings that come after the words. */
export const AT_REST = 1000;
/** Some 80 words a minute. */
const BETWEEN_KEYS = 150;
/** The backup falls due a minute after the start, and so within this time. */
const TYPING_LASTS = 60_000;
export const WORDS = 'I told myself that it was all my fault, and it was not. ';

/** Writes and rubs out again, since the field is short. */
async function typeUntil(page: Page, end: number) {
  const keys = [...WORDS, ...Array.from(WORDS, () => 'Backspace')];
  for (let at = 0; Date.now() < end; at += 1) {
    await Promise.all([page.keyboard.press(keys[at % keys.length]!), pause(BETWEEN_KEYS)]);
  }
}

/** Runs in the page: the longest time from a frame to the next, for whenever it is asked. */
function watchFrames(): { longest: number } {
  const watched = { longest: 0 };
  void (async () => {
    for (;;) {
      // The time that a frame is handed is when it was due, not when it came.
      const last = performance.now();
      await new Promise(requestAnimationFrame);
      watched.longest = Math.max(watched.longest, performance.now() - last);
    }
  })();
  return watched;
}

/** The longest frame, in milliseconds, for somebody who types for a minute in the page's field. */
export async function longestFrame(page: Page): Promise<number> {
  await page.getByRole('textbox').click();
  // The browser clears up after any page's start, some half a minute later. What the typing leaves still counts.
  await (await page.context().newCDPSession(page)).send('HeapProfiler.collectGarbage');
  await pause(AT_REST);
  const watched = await page.evaluateHandle(watchFrames);
  await typeUntil(page, Date.now() + TYPING_LASTS);
  return (await watched.jsonValue()).longest;
}

export const longestFrameInField = (browser: Browser, start: Start): Promise<number> =>
  onSlowPhone(browser, start, async (page) => {
    await page.goto(start.address);
    return longestFrame(page);
  });
