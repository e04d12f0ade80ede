/** Measures how soon the app can be used after it is opened, beside an empty app of the same make. */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import type { Browser } from 'playwright-core';

import { TestBackend } from '../server/TestBackend';
import { Phone } from '../tests/journeys/Phone';
import { timeStart, type Start } from './bench/timeStart';
import { launchChromium } from './browser';
import { bundle, run } from './bundles';

const ROUNDS = 7;

interface MeasuredStart extends Start {
  name: string;
  /** How many times as long as the empty app it may take. */
  limit: number;
}

/** What the browser of somebody who uses the app keeps. */
async function visitOnce(browser: Browser, backend: TestBackend): Promise<Start['stored']> {
  const phone = await Phone.unpack(browser, backend);
  await phone.openAs('asha');
  await phone.sees('Self Discovery');
  const stored = await phone.page.context().storageState();
  await phone.putAway();
  return stored;
}

/** All in turn in every round, so that whatever else the computer does meets them alike. */
async function medians(browser: Browser, starts: readonly Start[]): Promise<number[]> {
  const times = starts.map((): number[] => []);
  // The backend packs its files when they are first asked for, so the first round does not count.
  for (let round = 0; round <= ROUNDS; round += 1) {
    for (const [at, start] of starts.entries()) {
      const time = await timeStart(browser, start);
      if (round > 0) times[at]!.push(time);
    }
  }
  return times.map((list) => list.sort((one, other) => one - other)[Math.floor(ROUNDS / 2)]!);
}

export async function main(): Promise<void> {
  console.log('Building the app and an empty one ...');
  const folder = mkdtempSync(join(tmpdir(), 'pelorin-bench-'));
  const emptyApp = join(folder, 'app');
  await run('node_modules/tsx/dist/cli.mjs', ['tools/texts.ts']);
  await run('node_modules/expo/bin/cli', ['export', '-p', 'web', '--output-dir', emptyApp, 'tools/bench/emptyApp']);
  const empty = await TestBackend.start(join(folder, 'empty'), emptyApp);
  const full = await TestBackend.start(join(folder, 'full'), await bundle('web'));
  const browser = await launchChromium();

  const starts: MeasuredStart[] = [
    { name: 'Empty app', address: empty.address, text: 'Ready', limit: 1 },
    { name: 'New person: language choice', address: full.address, text: 'Done', limit: 1.5 },
    {
      name: 'Returning person: home page',
      address: full.address,
      stored: await visitOnce(browser, full),
      // The numbers to call stand at the top of the page, which shows before the cards below it.
      text: 'Talk to someone now',
      limit: 2.5,
    },
  ];
  const times = await medians(browser, starts);
  await browser.close();
  await Promise.all([empty.stop(), full.stop()]);
  rmSync(folder, { recursive: true });

  const ratios = times.map((time) => time / times[0]!);
  console.table(
    starts.map(({ name, limit }, at) => ({
      name,
      milliseconds: Math.round(times[at]!),
      'times the empty app': Number(ratios[at]!.toFixed(2)),
      'at most': limit,
    })),
  );
  const late = starts.filter(({ limit }, at) => ratios[at]! > limit);
  for (const { name } of late) console.error(`${name}: takes too long`);
  if (late.length > 0) process.exitCode = 1;
}
