import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import type { Browser } from 'playwright-core';
import { afterAll, inject, test, type TestContext } from 'vitest';

import { Phone } from './Phone';
import { TestBackend } from '../../server/TestBackend';
import { launchChromium } from '../../tools/browser';

export { expect } from 'vitest';

const PICTURES = path.join(tmpdir(), 'pelorin-journeys');

let browser: Promise<Browser> | undefined;
const openBrowser = () => (browser ??= launchChromium(inject('chromium')));
afterAll(async () => (await browser)?.close());

interface World {
  backend: TestBackend;
  /** A new phone, on which the app was never opened. */
  phone: Phone;
  /** A second one, for somebody else at the same backend. */
  otherPhone: Phone;
}

async function lend(
  backend: TestBackend,
  task: TestContext['task'],
  which: string,
  hand: (phone: Phone) => Promise<void>,
) {
  const phone = await Phone.unpack(await openBrowser(), backend);
  await hand(phone);
  if (task.result?.errors?.length) {
    mkdirSync(PICTURES, { recursive: true });
    await phone.savePicture(path.join(PICTURES, `${(task.name + which).replace(/\W+/g, '-')}.png`));
  }
  await phone.putAway();
}

/**
 * What a person does with the app, from one end to the other. Each journey has a phone and a backend of its
 * own. A failed one leaves a picture of the last screen in the folder for temporary files.
 */
export const journey = test.extend<World>({
  backend: async ({}, hand) => {
    const folder = mkdtempSync(path.join(tmpdir(), 'pelorin-journey-'));
    const backend = await TestBackend.start(folder, inject('webFolder'));
    await hand(backend);
    await backend.stop();
    rmSync(folder, { recursive: true });
  },
  phone: ({ backend, task }, hand) => lend(backend, task, '', hand),
  otherPhone: ({ backend, task }, hand) => lend(backend, task, ' other', hand),
});
