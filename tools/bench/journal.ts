import { setTimeout as pause } from 'node:timers/promises';

import type { Browser, Page } from 'playwright-core';

import { calls, type TestBackend } from '../../server/TestBackend';
import { NavigationScenes as Scenes } from '../../src/navigation/NavigationScenes';
import { textsIn } from '../../tests/journeys/texts';
import { onSlowPhone, timePress, type Start } from './slowPhone';
import { NEWEST } from './threeYears';

/** Long enough for the drawings that come after the words. */
const AT_REST = 1000;
/** Some 80 words a minute. */
const BETWEEN_KEYS = 150;
/** The backup falls due a minute after the start, and must not be felt either. */
const TYPING_ENDS = 70_000;
const WORDS = 'I told myself that it was all my fault, and it was not. ';

const say = textsIn('en-in');
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/** From the module's menu, where the feature's script is there already: fetching it would blur the difference. */
async function openJournal(page: Page, { address }: Start): Promise<number> {
  await page.goto(`${address}/?scene=${Scenes.SELFCRITICALITY}`);
  await page.getByRole('button', { name: /^Inner Friend/ }).waitFor();
  await pause(AT_REST);
  const toFirstPage = await timePress(page, /^Inner Friend/, say('components_SelfCriticality_SCLevel3_SCLevel3Data_3'));
  await pause(AT_REST);
  return toFirstPage + (await timePress(page, 'Next Button', NEWEST));
}

/** Milliseconds that the two presses take which lead to the list of notes. */
export const timeJournal = (browser: Browser, start: Start): Promise<number> =>
  onSlowPhone(browser, start, (page) => openJournal(page, start));

async function writeNote(page: Page) {
  await press(page, 'New note');
  await page.getByRole('textbox').fill(WORDS);
  await press(page, 'Next Button');
  await page.getByRole('textbox').nth(2).waitFor();
  for (const field of await page.getByRole('textbox').all()) await field.fill(WORDS);
  await press(page, 'Done');
}

/** Writes and rubs out again, since the field is short. */
async function typeUntil(page: Page, end: number) {
  const keys = [...WORDS, ...Array.from(WORDS, () => 'Backspace')];
  for (let at = 0; Date.now() < end; at += 1) {
    await Promise.all([page.keyboard.press(keys[at % keys.length]!), pause(BETWEEN_KEYS)]);
  }
}

/** Runs in the page: the time from each frame to the next. */
function watchFrames(): number[] {
  const gaps: number[] = [];
  void (async () => {
    for (;;) {
      // The time that a frame is handed is when it was due, not when it came.
      const last = performance.now();
      await new Promise(requestAnimationFrame);
      gaps.push(performance.now() - last);
    }
  })();
  return gaps;
}

/** The milliseconds between frames, for somebody who has saved one note and types the next for a minute. */
export const framesWhileTyping = (browser: Browser, start: Start, backend: TestBackend): Promise<number[]> =>
  onSlowPhone(browser, start, async (page) => {
    const uploads = async () => (await backend.received(calls.saveCopy)).length;
    const [opened, before] = [Date.now(), await uploads()];
    await openJournal(page, start);
    await writeNote(page);
    await press(page, 'New note');
    await page.getByRole('textbox').click();
    // The browser clears up after any page's start, some half a minute later. What the typing leaves still counts.
    await (await page.context().newCDPSession(page)).send('HeapProfiler.collectGarbage');
    await pause(AT_REST);

    const watched = await page.evaluateHandle(watchFrames);
    await typeUntil(page, Math.max(opened + TYPING_ENDS, Date.now() + TYPING_ENDS / 2));
    const gaps = await watched.jsonValue();

    for (const end = Date.now() + 30_000; (await uploads()) === before; await pause(AT_REST)) {
      if (Date.now() > end) throw new Error('The note that was saved before the typing was never backed up');
    }
    return gaps;
  });
