import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';

import { chromium } from 'playwright-core';

import { TestBackend } from '../server/TestBackend';
import { Phone, type Language } from '../tests/journeys/Phone';
import { findChromium } from './browser';
import { bundle } from './bundles';
import { contactSheets, type Shot } from './gallery/contactSheets';
import { fitWholePage, look, settle } from './gallery/look';
import { beforeTheApp, experienced, inTheApp, type Visit } from './gallery/visits';

/**
 * Opens every screen of the app and keeps a picture of each in `gallery/`, with contact sheets that show them
 * all. Says what a look at the page itself finds wrong: cut-off or missing texts, controls without a name ...
 *   npm run gallery -- --locale kn --size 320x640 --scene selfDiscovery --scene login
 * With --new the person has just begun; otherwise all levels are open to them.
 */
export async function main(): Promise<void> {
  const { values: options } = parseArgs({
    options: {
      locale: { type: 'string', default: 'en-in' },
      size: { type: 'string', default: '390x844' },
      scene: { type: 'string', multiple: true },
      new: { type: 'boolean', default: false },
    },
  });
  const [width = 390, height = 844] = options.size.split('x').map(Number);
  const language = options.locale as Language;
  const target = join('gallery', `${options.locale}-${options.size}`);
  const visits = [...beforeTheApp(language), ...inTheApp(language, options.new ? {} : experienced)].filter(
    ({ name }) => !options.scene || options.scene.some((wanted) => name.startsWith(wanted)),
  );
  rmSync(target, { recursive: true, force: true });
  mkdirSync(target, { recursive: true });

  const webFolder = process.env['WEB_FOLDER'] ?? (await bundle('web'));
  const data = mkdtempSync(join(tmpdir(), 'pelorin-gallery-'));
  const backend = await TestBackend.start(data, webFolder);
  const browser = await chromium.launch({ executablePath: findChromium() });
  const shots: (Shot | undefined)[] = [];

  async function visit({ name, scene, open }: Visit): Promise<Shot | undefined> {
    const file = join(target, `${name}.png`);
    const faults: string[] = [];
    const phone = await Phone.unpack(browser, backend, { width, height });
    try {
      await open(phone);
      await settle(phone.page);
      // The address names the scene in sight. Some keys stand for no screen of their own.
      if (scene && phone.scene() !== scene) return undefined;
      await fitWholePage(phone.page);
      faults.push(...(await look(phone.page)));
      await phone.savePicture(file);
    } catch (error) {
      faults.push((error as Error).message);
    } finally {
      await phone.putAway().catch((error: Error) => faults.push(`breaks: ${error.message}`));
      if (faults.length > 0) console.log(`${name}\n  ${faults.join('\n  ')}`);
    }
    return { name, file, isFaulty: faults.length > 0 };
  }

  let next = 0;
  const work = async () => {
    while (next < visits.length) {
      const at = next++;
      shots[at] = await visit(visits[at]!);
    }
  };
  await Promise.all(Array.from({ length: Math.min(availableParallelism(), 6) }, work));

  const taken = shots.filter((shot) => shot !== undefined);
  const sheets = await contactSheets(browser, taken, { target, width, height });
  console.log(`${taken.length} pictures are in ${target}, all of them on ${sheets.join(', ')}`);
  await browser.close();
  await backend.stop();
  rmSync(data, { recursive: true });
}
