/**
 * Runs one of the tools beside it: `node tools/run.mjs start`. On a fresh clone there is nothing but Node
 * and npm, so this file uses no package and installs them first.
 */
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { fileURLToPath } from 'node:url';

process.chdir(fileURLToPath(new URL('..', import.meta.url)));

const [major] = process.versions.node.split('.');
if (Number(major) < 20) {
  console.error(`Pelorin needs Node.js 20 or later. This is ${process.version}.`);
  process.exit(1);
}

/** What npm installed, as it wrote it down itself, against what the project asks for. */
function packagesAreThere() {
  const installed = 'node_modules/.package-lock.json';
  if (!existsSync(installed)) return false;
  const packagesOf = (file) => JSON.parse(readFileSync(file, 'utf8')).packages;
  const present = packagesOf(installed);
  return Object.entries(packagesOf('package-lock.json')).every(
    ([name, wanted]) => name === '' || wanted.optional || present[name]?.version === wanted.version,
  );
}

if (!packagesAreThere()) {
  console.log('Installing packages. This takes a minute or two.');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    stdio: ['ignore', 'inherit', 'inherit'],
    shell: process.platform === 'win32',
  });
  if (status !== 0) {
    console.error('The packages could not be installed. npm says above why.');
    process.exit(1);
  }
}

const [tool] = process.argv.splice(2, 1);
await import('tsx');
await createRequire(import.meta.url)(`./${tool}.ts`).main();
