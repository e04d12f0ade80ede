/**
 * Opens every screen of the app and keeps a picture of each in `gallery/`, with contact sheets that show them
 * all. Says what a look at the page itself finds wrong: cut-off or missing texts, controls without a name ...
 *   npm run gallery -- --locale kn --size 320x640 --scene selfDiscovery --scene login
 * With --new the person has just begun; otherwise all levels are open to them.
 */
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';

import { chromium } from 'playwright-core';

import { NavigationScenes } from '../src/components/AppNavigator/NavigationScenes';
import { Phone, type Past } from '../tests/journeys/Phone';
import { TestBackend } from '../tests/journeys/TestBackend';
import { findChromium } from './browser.mts';
import { bundle, run } from './bundles.mts';
import { contactSheets, type Shot } from './gallery/contactSheets.mts';
import { fitWholePage, look, settle } from './gallery/look.mts';
import { beforeTheApp, experienced, type Visit } from './gallery/visits.mts';

const { values: options } = parseArgs({
  options: {
    locale: { type: 'string', default: 'en-in' },
    size: { type: 'string', default: '390x844' },
    scene: { type: 'string', multiple: true },
    new: { type: 'boolean', default: false },
  },
});
const [width = 390, height = 844] = options.size.split('x').map(Number);
const language = options.locale as Past['language'];
const target = join('gallery', `${options.locale}-${options.size}`);

const inApp = (scene: string): Visit => ({
  name: scene,
  open: (phone) => phone.openAs('asha', { language, scene, tree: options.new ? {} : experienced }),
});
const visits = [...beforeTheApp(language), ...Object.values(NavigationScenes).map(inApp)].filter(
  ({ name }) => !options.scene || options.scene.some((wanted) => name.startsWith(wanted)),
);

await run('node_modules/tsx/dist/cli.mjs', ['tools/texts.ts']);
const webFolder = process.env['WEB_FOLDER'] ?? (await bundle('web'));
const data = mkdtempSync(join(tmpdir(), 'pelorin-gallery-'));
const backend = await TestBackend.start(data, webFolder);
const browser = await chromium.launch({ executablePath: findChromium() });
const shots: Shot[] = [];

async function visit({ name, open }: Visit) {
  const phone = await Phone.unpack(browser, backend, { width, height });
  const faults: string[] = [];
  try {
    await open(phone);
    await settle(phone.page);
    // The address names the scene in sight. Some keys stand for no screen of their own.
    if (name in keysOfScenes && phone.scene() !== name) return;
    await fitWholePage(phone.page);
    faults.push(...(await look(phone.page)));
    await phone.savePicture(join(target, `${name}.png`));
    shots.push({ name, file: join(target, `${name}.png`), faults: faults.length });
  } catch (error) {
    faults.push((error as Error).message);
  } finally {
    await phone.putAway().catch((error: Error) => faults.push(`breaks: ${error.message}`));
  }
  if (faults.length > 0) console.log(`${name}\n  ${faults.join('\n  ')}`);
}

const keysOfScenes = Object.fromEntries(Object.values(NavigationScenes).map((key) => [key, true]));

rmSync(target, { recursive: true, force: true });
mkdirSync(target, { recursive: true });
const waiting = [...visits];
const work = async () => {
  for (let next = waiting.shift(); next; next = waiting.shift()) await visit(next);
};
await Promise.all(Array.from({ length: Math.min(availableParallelism(), 6) }, work));

const order = visits.map(({ name }) => name);
shots.sort((one, other) => order.indexOf(one.name) - order.indexOf(other.name));
const sheets = await contactSheets(browser, shots, { target, width, height });
console.log(`${shots.length} pictures are in ${target}, all of them on ${sheets.join(', ')}`);

await browser.close();
await backend.stop();
rmSync(data, { recursive: true });
