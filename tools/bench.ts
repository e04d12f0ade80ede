/**
 * Measures how soon the app can be used, beside an empty app of the same make, and that three years of use do not slow
 * it. Whatever else keeps the computer busy shows in the figures, most of all in the longest frame.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { loadavg, tmpdir } from 'node:os';
import { join } from 'node:path';

import type { Browser } from 'playwright-core';

import { TestBackend, type Person } from '../server/TestBackend';
import { Phone, type Tree } from '../tests/journeys/Phone';
import { framesWhileTyping, timeJournal } from './bench/journal';
import { timeStart, type Start } from './bench/slowPhone';
import { afterThreeYears } from './bench/threeYears';
import { launchChromium } from './browser';
import { bundle, run } from './bundles';

const ROUNDS = 11;
/** Now and then the computer holds up a frame even of the empty app. What the app holds up shows in every spell. */
const SPELLS_OF_TYPING = 3;
const LONGEST_FRAME = 50;

/** The numbers to call stand at the top of the page, which shows before the cards below it. */
const HOME = 'Talk to someone now';

interface Measure {
  name: string;
  time: () => Promise<number>;
  /** It may take so many times as long as another. */
  limit?: { times: number; of: Measure };
}

/** What the browser of somebody who uses the app keeps, once the backend has its copy. */
async function visitOnce(browser: Browser, backend: TestBackend, person: Person, tree?: Tree): Promise<Start> {
  const phone = await Phone.unpack(browser, backend);
  await phone.openAs(person, { tree });
  await phone.sees(HOME);
  await phone.page.evaluate(() => localStorage.setItem('currentReduxStateVersion', '2'));
  await phone.wait(1);
  await phone.untilStored('lastSentReduxStateVersion', '2');
  await phone.wait(0.1);
  const stored = await phone.page.context().storageState();
  await phone.putAway();
  return { address: backend.address, stored };
}

const middle = (list: readonly number[]) => [...list].sort((one, other) => one - other)[Math.floor(list.length / 2)]!;

/** All in turn in every round, so that whatever else the computer does meets them alike. */
async function medians(measures: readonly Measure[]): Promise<Map<Measure, number>> {
  const times = measures.map((): number[] => []);
  // The backend packs its files when they are first asked for, so the first round does not count.
  for (let round = 0; round <= ROUNDS; round += 1) {
    for (const [at, { time }] of measures.entries()) {
      const taken = await time();
      if (round > 0) times[at]!.push(taken);
    }
  }
  return new Map(measures.map((measure, at) => [measure, middle(times[at]!)]));
}

async function measureAll(browser: Browser, empty: TestBackend, full: TestBackend) {
  const newcomer = await visitOnce(browser, full, 'imran');
  const withTen = await visitOnce(browser, full, 'kavya', afterThreeYears(10));
  const withThousand = await visitOnce(browser, full, 'asha', afterThreeYears(1000));

  const emptyApp = { name: 'Empty app', time: () => timeStart(browser, empty, 'Ready') };
  const language = { name: 'Language choice', time: () => timeStart(browser, full, 'Done') };
  const home = {
    name: 'Home page',
    time: () => timeStart(browser, newcomer, HOME),
    limit: { times: 2.5, of: emptyApp },
  };
  const shortJournal = { name: 'Journal of 10', time: () => timeJournal(browser, withTen) };
  const times = await medians([
    emptyApp,
    { ...language, limit: { times: 1.5, of: emptyApp } },
    home,
    {
      name: 'Home page after three years',
      time: () => timeStart(browser, withThousand, HOME),
      limit: { times: 1.2, of: home },
    },
    shortJournal,
    { name: 'Journal of 1,000', time: () => timeJournal(browser, withThousand), limit: { times: 2, of: shortJournal } },
  ]);
  const spells: number[][] = [];
  while (spells.length < SPELLS_OF_TYPING) spells.push(await framesWhileTyping(browser, withThousand, full));
  return { times, spells };
}

function report(times: Map<Measure, number>, spells: number[][]) {
  const rows = [...times].map(([{ name, limit }, time]) => ({
    name,
    ms: Math.round(time),
    ...(limit && {
      times: Number((time / times.get(limit.of)!).toFixed(2)),
      'at most': limit.times,
      of: limit.of.name,
    }),
    holds: !limit || time <= limit.times * times.get(limit.of)!,
  }));
  const longestOfEach = spells.map((frames) => Math.round(Math.max(...frames)));
  const longest = middle(longestOfEach);
  const typing = { name: 'Longest frame while typing', ms: longest, 'at most': LONGEST_FRAME };
  rows.push({ ...typing, holds: longest <= LONGEST_FRAME });
  console.table(rows, ['name', 'ms', 'times', 'of', 'at most', 'holds']);
  const frames = spells.flat();
  const late = frames.filter((gap) => gap > LONGEST_FRAME).length;
  console.log(
    `${late} of ${frames.length} frames were late; the longest of each spell: ${longestOfEach.join(', ')} ms.`,
  );
  console.log(`The computer's load: ${loadavg()[1]!.toFixed(1)}.`);
  if (rows.some(({ holds }) => !holds)) process.exitCode = 1;
}

export async function main(): Promise<void> {
  console.log('Building the app and an empty one ...');
  const folder = mkdtempSync(join(tmpdir(), 'pelorin-bench-'));
  const emptyApp = join(folder, 'app');
  await run('node_modules/expo/bin/cli', ['export', '-p', 'web', '--output-dir', emptyApp, 'tools/bench/emptyApp']);
  const empty = await TestBackend.start(join(folder, 'empty'), emptyApp);
  const full = await TestBackend.start(join(folder, 'full'), await bundle('web'));
  const browser = await launchChromium();
  console.log('Measuring, for some seven minutes ...');
  try {
    const { times, spells } = await measureAll(browser, empty, full);
    report(times, spells);
  } finally {
    await browser.close();
    await Promise.all([empty.stop(), full.stop()]);
    rmSync(folder, { recursive: true });
  }
}
