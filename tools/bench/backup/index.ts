import { execFile } from 'node:child_process';
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';

import { build } from 'esbuild';

import { people } from '../../../server/TestBackend';
import { afterThreeYears } from '../threeYears';

/** Milliseconds for somebody with a thousand notes, where nothing is compiled while it runs, as on a phone. */
export interface BackupTimes {
  /** The same tree to a text and back. */
  packing: number;
  afterNote: number;
  joining: number;
}

export async function timeBackups(folder: string): Promise<BackupTimes> {
  const [script, tree] = [join(folder, 'backup.js'), join(folder, 'tree.json')];
  const loginState = { loginStatus: true, userInfo: { id: people.asha.id } };
  writeFileSync(tree, JSON.stringify({ ...afterThreeYears(1000), currentUserState: { loginState } }));
  await build({
    entryPoints: [join(__dirname, 'phone.ts')],
    outfile: script,
    bundle: true,
    platform: 'node',
    resolveExtensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.js', '.json'],
    external: ['expo*', 'react*'],
    define: { __DEV__: 'false' },
    logLevel: 'error',
  });
  const { stdout } = await promisify(execFile)(process.execPath, ['--jitless', script, tree]);
  return JSON.parse(stdout) as BackupTimes;
}
