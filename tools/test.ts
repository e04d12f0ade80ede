import { spawn } from 'node:child_process';
import { existsSync, mkdtempSync, readFileSync, readdirSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';

import { bundle, run, type Platform } from './bundles';
import { runOnPhones } from './phones';

interface Result {
  passed: number;
  failed: number;
  skipped?: number;
  note?: string;
  /** What is worth reading when something failed. */
  output?: string;
}

/** One program that either finds nothing wrong or says what. */
const program =
  (file: string, ...args: string[]) =>
  async (): Promise<Result> => {
    await run(file, args);
    return { passed: 1, failed: 0 };
  };

interface Report {
  numPassedTests: number;
  numFailedTests: number;
  numPendingTests: number;
  testResults: { status: string; assertionResults: unknown[] }[];
}

/** A run that could not even begin leaves no report. */
const readReport = (file: string): Report =>
  existsSync(file)
    ? JSON.parse(readFileSync(file, 'utf8'))
    : { numPassedTests: 0, numFailedTests: 0, numPendingTests: 0, testResults: [] };

/** The tests of one project of `vitest.config.mts`. */
const tests = (project: string) => async (): Promise<Result> => {
  const folder = mkdtempSync(join(tmpdir(), 'pelorin-tests-'));
  const report = join(folder, 'report.json');
  const reporters = ['--reporter=dot', '--reporter=json', `--outputFile.json=${report}`];
  const child = spawn(process.execPath, ['node_modules/vitest/vitest.mjs', 'run', '--project', project, ...reporters], {
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  let output = '';
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (part) => (output += part));
  const code = await new Promise<number | null>((resolve) => child.once('close', resolve));
  const { numPassedTests, numFailedTests, numPendingTests, testResults } = readReport(report);
  rmSync(folder, { recursive: true });
  // A file that does not even load counts as one failure, and so does anything else that stops the run.
  const broken = testResults.filter(({ status, assertionResults }) => status === 'failed' && !assertionResults.length);
  const failed = numFailedTests + broken.length || (code === 0 ? 0 : 1);
  return { passed: numPassedTests, failed, skipped: numPendingTests, output };
};

/** A word each from the tests' entry, the gallery's hook and the sign-in with made-up people. */
const NOT_IN_A_RELEASE = ['takeHandle', 'pelorinSteps', 'made-up accounts'];

/** Of the Android bundle's code, texts included. People fetch it over a mobile network onto a phone that is full. */
const MOST_MEGABYTES = 6.5;

const phoneBundle = (platform: Platform) => async (): Promise<Result> => {
  const folder = await bundle(platform);
  const code = readdirSync(folder, { recursive: true, encoding: 'utf8' }).find((file) => file.endsWith('.hbc'))!;
  const held = NOT_IN_A_RELEASE.filter((words) => readFileSync(join(folder, code)).includes(words));
  if (held.length > 0) throw new Error(`The release holds what is only for developers: ${held.join(', ')}`);
  const megabytes = statSync(join(folder, code)).size / 1e6;
  const note = `${megabytes.toFixed(2)} MB`;
  if (platform === 'android' && megabytes >= MOST_MEGABYTES)
    throw new Error(`${note} is not under ${MOST_MEGABYTES} MB`);
  return { passed: 1, failed: 0, note };
};

async function check(name: string, work: () => Promise<Result>): Promise<Result> {
  const start = Date.now();
  const result = await work().catch((error: { stdout?: string; stderr?: string; message: string }): Result => ({
    passed: 0,
    failed: 1,
    output: `${error.stdout ?? ''}${error.stderr ?? ''}` || error.message,
  }));
  const seconds = Math.round((Date.now() - start) / 1000);
  const count = result.passed > 1 ? `${result.passed} passed` : result.note;
  console.log(`${result.failed ? '✗' : '✓'} ${name}${count ? `: ${count}` : ''} (${seconds} s)`);
  if (result.failed) console.log(result.output);
  return result;
}

const typeScript = 'node_modules/typescript/bin/tsc';

/**
 * All checks of the project. With `--bundles`, the Android and iOS bundles are made too, and every scene is opened in
 * them and in the browser. The last line says how many checks passed and failed.
 */
export async function main(): Promise<void> {
  const { values: options } = parseArgs({ options: { bundles: { type: 'boolean' } } });
  // The type check and the builds read the tables that this makes.
  const texts = await check('texts', program('node_modules/tsx/dist/cli.mjs', 'tools/texts.ts'));
  const others = await Promise.all([
    check('types, as in the browser', program(typeScript, '--noEmit')),
    check('types, as on a phone', program(typeScript, '--noEmit', '-p', 'tsconfig.native.json')),
    check('lint', program('node_modules/oxlint/bin/oxlint', '--deny-warnings')),
    check('layout of the code', program('node_modules/oxfmt/bin/oxfmt', '--check')),
  ]);
  // One after the other: some unit tests wait in real time, and the browsers would take it from them.
  others.push(await check('unit tests', tests('unit')), await check('journeys in the browser', tests('journeys')));
  if (options.bundles) {
    others.push(await check('Android bundle', phoneBundle('android')), await check('iOS bundle', phoneBundle('ios')));
    others.push(await check('both bundles, run over every scene', runOnPhones));
    // The longest words on the smallest phone.
    const gallery = program('tools/run.mjs', 'gallery', '--locale', 'kn', '--size', '320x640');
    others.push(await check('every scene and step, in the browser', gallery));
  }

  const total = (kind: 'passed' | 'failed' | 'skipped') =>
    [texts, ...others].reduce((sum, result) => sum + (result[kind] ?? 0), 0);
  const skipped = total('skipped');
  process.exitCode = total('failed') ? 1 : 0;
  console.log(`${total('passed')} passed, ${total('failed')} failed${skipped ? `, ${skipped} skipped` : ''}`);
}
