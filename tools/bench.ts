/**
 * Measures how soon the app can be used, beside an empty app of the same make, and that three years of use do not slow
 * it. Whatever else keeps the computer busy shows in the figures, most of all in the longest frame.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { loadavg, tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';

import type { Browser } from 'playwright-core';

import { TestBackend, type Person } from '../server/TestBackend';
import { Phone, type Tree } from '../tests/journeys/Phone';
import { timeBackups } from './bench/backup';
import { longestFrameInNote, timeJournal } from './bench/journal';
import { timeStart, type Start } from './bench/slowPhone';
import { afterThreeYears } from './bench/threeYears';
import { longestFrameInField } from './bench/typing';
import { launchChromium } from './browser';
import { bundle, run } from './bundles';

const ROUNDS = 11;
/** Now and then the computer holds up a frame of any app. What the app itself holds up shows in every spell. */
const SPELLS_OF_TYPING = 3;

/** The numbers to call stand at the top of the page, which shows before the cards below it. */
const HOME = 'Talk to someone now';

interface Row {
  name: string;
  /** It may take so many times as long as another. */
  limit?: { times: number; of: Row };
}

interface Measure extends Row {
  time: () => Promise<number>;
}

/** What the browser of somebody who uses the app keeps, once it is backed up. */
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

/**
 * The browser reads all that an app keeps before it hands over the first word. So this start carries as much as another,
 * under a name that the app never asks for.
 */
function withAsMuchStored({ address, stored }: Start, as: Start): Start {
  const [own, theirs] = [stored!.origins[0]!, as.stored!.origins[0]!];
  const textOf = ({ localStorage: items }: typeof own) => items.map((item) => item.value).join('');
  const value = textOf(theirs).slice(textOf(own).length);
  const localStorage = [...own.localStorage, { name: 'ballast', value }];
  return { address, stored: { cookies: [], origins: [{ ...own, localStorage }] } };
}

const middle = (list: readonly number[]) => [...list].sort((one, other) => one - other)[Math.floor(list.length / 2)]!;

/** All in turn in every round, so that whatever else the computer does meets them alike. */
async function medians(measures: readonly Measure[], rounds: number): Promise<[Measure, number][]> {
  const times = measures.map((): number[] => []);
  for (let round = 0; round < rounds; round += 1) {
    for (const [at, { time }] of measures.entries()) times[at]!.push(await time());
  }
  return measures.map((measure, at) => [measure, middle(times[at]!)]);
}

async function measureAll(browser: Browser, empty: TestBackend, field: TestBackend, full: TestBackend) {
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
  const laden = withAsMuchStored(newcomer, withThousand);
  const ladenHome = { name: 'Home page beside as many bytes', time: () => timeStart(browser, laden, HOME) };
  const shortJournal = { name: 'Journal of 10', time: () => timeJournal(browser, withTen) };
  const starts = [
    emptyApp,
    { ...language, limit: { times: 1.5, of: emptyApp } },
    home,
    ladenHome,
    {
      name: 'Home page after three years',
      time: () => timeStart(browser, withThousand, HOME),
      limit: { times: 1.2, of: ladenHome },
    },
    shortJournal,
    { name: 'Journal of 1,000', time: () => timeJournal(browser, withThousand), limit: { times: 2, of: shortJournal } },
  ];
  const emptyField = { name: 'Longest frame in an empty field', time: () => longestFrameInField(browser, field) };
  const typing = [
    emptyField,
    {
      name: 'Longest frame while typing',
      time: () => longestFrameInNote(browser, withThousand, full),
      limit: { times: 2, of: emptyField },
    },
  ];
  // The backend packs its files when they are first asked for.
  await medians(starts, 1);
  return new Map([...(await medians(starts, ROUNDS)), ...(await medians(typing, SPELLS_OF_TYPING))]);
}

async function measureBackups(folder: string): Promise<[Row, number][]> {
  const { packing, afterNote, joining } = await timeBackups(folder);
  const tree: Row = { name: 'Packing and unpacking three years' };
  return [
    [tree, packing],
    [{ name: 'Backup after a new note', limit: { times: 3, of: tree } }, afterNote],
    [{ name: 'Backup that meets another phone’s note', limit: { times: 8, of: tree } }, joining],
  ];
}

function report(times: Map<Row, number>) {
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
  console.table(rows, ['name', 'ms', 'times', 'of', 'at most', 'holds']);
  console.log(`The computer's load: ${loadavg()[1]!.toFixed(1)}.`);
  if (rows.some(({ holds }) => !holds)) process.exitCode = 1;
}

async function exportApp(name: string, folder: string): Promise<TestBackend> {
  const app = join(folder, `${name}-app`);
  await run('node_modules/expo/bin/cli', ['export', '-p', 'web', '--output-dir', app, `tools/bench/${name}`]);
  return TestBackend.start(join(folder, name), app);
}

export async function main(): Promise<void> {
  parseArgs();
  console.log('Building the app and two empty ones ...');
  const folder = mkdtempSync(join(tmpdir(), 'pelorin-bench-'));
  const empty = await exportApp('emptyApp', folder);
  const field = await exportApp('emptyField', folder);
  const full = await TestBackend.start(join(folder, 'full'), await bundle('web'));
  // Before the browser is there, which is busy with itself at first.
  const backups = await measureBackups(folder);
  const browser = await launchChromium();
  console.log('Measuring, for some ten minutes ...');
  try {
    report(new Map([...(await measureAll(browser, empty, field, full)), ...backups]));
  } finally {
    await browser.close();
    await Promise.all([empty, field, full].map((backend) => backend.stop()));
    rmSync(folder, { recursive: true });
  }
}
