/** Builds of the app. Each stands in a folder named after its sources, so that it is made only once. */
import { execFile } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, renameSync, rmSync, statSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { promisify } from 'node:util';

export type Platform = 'web' | 'android' | 'ios';

const SOURCES = [
  'index.ts',
  'app.config.ts',
  'metro.config.js',
  'tools/webScripts.js',
  'package-lock.json',
  '.env',
  '.env.local',
  'content/documents',
  'public',
  'src',
];
const GENERATED = join('src', 'locales', 'generated');
const FOR_NODE = 'tests/phones/build';
const EXPO = 'node_modules/expo/bin/cli';
const KEPT = 6;

function* filesIn(path: string): Generator<string> {
  const facts = statSync(path, { throwIfNoEntry: false });
  if (!facts || path === GENERATED) return;
  if (!facts.isDirectory()) yield `${path} ${facts.size} ${facts.mtimeMs}`;
  else for (const name of readdirSync(path).sort()) yield* filesIn(join(path, name));
}

function fingerprint(kind: string, sources: string[]): string {
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  const hash = createHash('sha256').update(JSON.stringify([kind, settings.sort()]));
  for (const source of sources) for (const file of filesIn(source)) hash.update(`${file}\n`);
  return hash.digest('hex').slice(0, 12);
}

export const run = (program: string, args: string[], env: Record<string, string> = {}) =>
  promisify(execFile)(process.execPath, [program, ...args], {
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...env },
    maxBuffer: 64 * 1024 * 1024,
  });

export const runTool = (name: 'texts' | 'documents') => run('node_modules/tsx/dist/cli.mjs', [`tools/${name}.ts`]);

/** Whoever starts the app wants to see it: a text that is wrong or missing is said, and does not stop them. */
export async function makeTexts(): Promise<void> {
  await runTool('texts').catch(({ stderr }) => console.error(stderr));
}

/** Gives the folder of the build, made now unless its sources are those of an earlier one. */
async function build(kind: string, sources: string[], make: (folder: string) => Promise<unknown>): Promise<string> {
  const folder = join('dist', `${kind}-${fingerprint(kind, sources)}`);
  if (existsSync(folder)) return folder;
  const unfinished = `${folder}.${process.pid}`;
  mkdirSync('dist', { recursive: true });
  try {
    await make(unfinished);
    if (!existsSync(folder)) renameSync(unfinished, folder);
  } finally {
    rmSync(unfinished, { recursive: true, force: true });
  }
  dropOldBuilds(kind);
  return folder;
}

export async function bundle(platform: Platform): Promise<string> {
  await makeTexts();
  return build(platform, SOURCES, (folder) => run(EXPO, ['export', '-p', platform, '--output-dir', folder]));
}

/** A phone's release build as readable JavaScript, with the tests' entry in front of the app's. Needs the texts. */
export const bundleForNode = (platform: Platform): Promise<string> =>
  build(`node-${platform}`, [...SOURCES, FOR_NODE], (folder) => {
    const input = [
      '--platform',
      platform,
      '--entry-file',
      `${FOR_NODE}/entry.tsx`,
      '--dev',
      'false',
      '--minify',
      'false',
    ];
    const output = ['--bundle-output', join(folder, 'app.js'), '--sourcemap-output', join(folder, 'app.map')];
    return run(EXPO, ['export:embed', ...input, ...output], {
      EXPO_OVERRIDE_METRO_CONFIG: resolve(FOR_NODE, 'metro.config.js'),
    });
  });

/** A few stay, since a server or a test may still be reading one. */
function dropOldBuilds(kind: string) {
  const changed = (name: string) => statSync(join('dist', name), { throwIfNoEntry: false })?.mtimeMs ?? 0;
  readdirSync('dist')
    .filter((name) => name.startsWith(`${kind}-`) && !name.includes('.'))
    .sort((one, other) => changed(other) - changed(one))
    .slice(KEPT)
    .forEach((name) => rmSync(join('dist', name), { recursive: true, force: true }));
}
