import { setTimeout as pause } from 'node:timers/promises';

import type { Browser, Page } from 'playwright-core';

import { calls, type TestBackend } from '../../server/TestBackend';
import { NavigationScenes as Scenes } from '../../src/navigation/NavigationScenes';
import { textsIn } from '../../tests/journeys/texts';
import { onSlowPhone, timePress, type Start } from './slowPhone';
import { NEWEST } from './threeYears';
import { AT_REST, WORDS, longestFrame } from './typing';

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

/** The longest frame, in milliseconds, for somebody who has saved one note and types the next. */
export const longestFrameInNote = (browser: Browser, start: Start, backend: TestBackend): Promise<number> =>
  onSlowPhone(browser, start, async (page) => {
    const uploads = async () => (await backend.received(calls.saveBackup)).length;
    const before = await uploads();
    await openJournal(page, start);
    await writeNote(page);
    await press(page, 'New note');
    const longest = await longestFrame(page);

    for (const end = Date.now() + 30_000; (await uploads()) === before; await pause(AT_REST)) {
      if (Date.now() > end) throw new Error('The note that was saved before the typing was never backed up');
    }
    return longest;
  });
