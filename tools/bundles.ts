/** Builds of the app. Each stands in a folder named after its sources, so that it is made only once. */
import { execFile } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, renameSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';

export type Platform = 'web' | 'android' | 'ios';

const SOURCES = [
  'index.ts',
  'app.config.ts',
  'metro.config.js',
  'package-lock.json',
  '.env',
  '.env.local',
  'public',
  'src',
];
const GENERATED = join('src', 'locales', 'generated');
const KEPT = 6;

function* filesIn(path: string): Generator<string> {
  const facts = statSync(path, { throwIfNoEntry: false });
  if (!facts || path === GENERATED) return;
  if (!facts.isDirectory()) yield `${path} ${facts.size} ${facts.mtimeMs}`;
  else for (const name of readdirSync(path).sort()) yield* filesIn(join(path, name));
}

function fingerprint(platform: Platform): string {
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  const hash = createHash('sha256').update(JSON.stringify([platform, settings.sort()]));
  for (const source of SOURCES) for (const file of filesIn(source)) hash.update(`${file}\n`);
  return hash.digest('hex').slice(0, 12);
}

export const run = (program: string, args: string[]) =>
  promisify(execFile)(process.execPath, [program, ...args], {
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    maxBuffer: 64 * 1024 * 1024,
  });

export const runTool = (name: 'texts' | 'documents') => run('node_modules/tsx/dist/cli.mjs', [`tools/${name}.ts`]);

/** Whoever starts the app wants to see it: a text that is wrong or missing is said, and does not stop them. */
export async function makeTexts(): Promise<void> {
  await runTool('texts').catch(({ stderr }) => console.error(stderr));
}

/** Gives the folder of the build, made now unless its sources are those of an earlier one. */
export async function bundle(platform: Platform): Promise<string> {
  await makeTexts();
  const folder = join('dist', `${platform}-${fingerprint(platform)}`);
  if (existsSync(folder)) return folder;
  const unfinished = `${folder}.${process.pid}`;
  mkdirSync('dist', { recursive: true });
  try {
    await run('node_modules/expo/bin/cli', ['export', '-p', platform, '--output-dir', unfinished]);
    if (!existsSync(folder)) renameSync(unfinished, folder);
  } finally {
    rmSync(unfinished, { recursive: true, force: true });
  }
  dropOldBuilds(platform);
  return folder;
}

/** A few stay, since a server or a test may still be reading one. */
function dropOldBuilds(platform: Platform) {
  const changed = (name: string) => statSync(join('dist', name), { throwIfNoEntry: false })?.mtimeMs ?? 0;
  readdirSync('dist')
    .filter((name) => name.startsWith(`${platform}-`) && !name.includes('.'))
    .sort((one, other) => changed(other) - changed(one))
    .slice(KEPT)
    .forEach((name) => rmSync(join('dist', name), { recursive: true, force: true }));
}
