import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';

import { TestBackend } from '../server/TestBackend';
import { Phone, type Language } from '../tests/journeys/Phone';
import { launchChromium } from './browser';
import { bundle, runTool } from './bundles';
import { contactSheets, type Shot } from './gallery/contactSheets';
import { standards } from './gallery/standards';
import { fitWholePage, look, outOfReach, settle } from './gallery/look';
import { LONG, type Visit } from './gallery/samples';
import { experienced, openings, visits } from './gallery/visits';

/** What a page of steps offers to this tool. */
type WithSteps = { pelorinSteps?: { ids: string[]; show(id: string): void; fill(text: string): void } };

/**
 * Opens every screen of the app, and every step of it, and keeps a picture of each in `gallery/`, with contact sheets
 * that show them all. Fails with what a look at the page itself finds wrong: cut-off or missing texts, controls
 * without a name ...
 *   npm run gallery -- --locale kn --size 320x640 --scene selfDiscovery --scene login
 * `--scene` takes the beginning of a name. With --new the person has just begun and fields are empty; otherwise all
 * levels are open, and `gallery/features` says what they have written. The browser without a window draws no PDF;
 * to see one, name a whole Chromium or Chrome in CHROMIUM.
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
  const target = join('gallery', `${options.locale}-${options.size}`);
  const wanted = visits.filter(({ name }) => options.scene?.some((start) => name.startsWith(start)) ?? true);
  const unknown = options.scene?.find((start) => !visits.some(({ name }) => name.startsWith(start)));
  if (unknown) throw new Error(`No scene's key begins with "${unknown}"`);
  rmSync(target, { recursive: true, force: true });
  mkdirSync(target, { recursive: true });

  const [webFolder] = await Promise.all([process.env['WEB_FOLDER'] ?? bundle('web'), runTool('documents')]);
  const browser = await launchChromium();
  let faultCount = 0;

  const tell = (name: string, faults: string[]) => {
    faultCount += faults.length;
    if (faults.length > 0) console.log(`${name}\n  ${faults.join('\n  ')}`);
  };

  async function shoot(phone: Phone, name: string): Promise<Shot> {
    const file = join(target, `${name}.png`);
    await settle(phone.page);
    const faults = await outOfReach(phone.page);
    await fitWholePage(phone.page);
    faults.push(...(await look(phone.page)), ...(await standards(phone.page)));
    await phone.savePicture(file);
    await phone.page.setViewportSize({ width, height });
    tell(name, faults);
    return { name, file, isFaulty: faults.length > 0 };
  }

  async function shootSteps(phone: Phone, name: string): Promise<Shot[]> {
    const { page } = phone;
    await page.waitForLoadState('networkidle').catch(() => undefined);
    await settle(page);
    const steps = await page.evaluate(() => (window as WithSteps).pelorinSteps?.ids ?? []);
    if (!options.new) await page.evaluate((text) => (window as WithSteps).pelorinSteps?.fill(text), LONG);
    // A visit of a feature's own has walked to the very step that it wants seen.
    if (steps.length < 2 || name.includes('.')) return [await shoot(phone, name)];
    const shots: Shot[] = [];
    const show = (step: string) => page.evaluate((id) => (window as WithSteps).pelorinSteps?.show(id), step);
    for (const step of steps.filter((id) => !visits.some((other) => other.name === `${name}.${id}`))) {
      const opening = openings.find((one) => one.scene === name && one.steps.includes(step));
      if (opening && !options.new) {
        await show(opening.list);
        await settle(page);
        await phone.press(opening.entry);
      }
      await show(step);
      shots.push(await shoot(phone, `${name}.${step}`));
    }
    return shots;
  }

  async function visit({ name, open }: Visit): Promise<Shot[]> {
    const data = mkdtempSync(join(tmpdir(), 'pelorin-gallery-'));
    const backend = await TestBackend.start(data, webFolder);
    const phone = await Phone.unpack(browser, backend, { width, height });
    // Six apps start at once here, and a visit's first press has to wait for its own.
    phone.page.setDefaultTimeout(60_000);
    const broken = (error: Error) => {
      tell(name, [`breaks: ${error.message}`]);
      return [];
    };
    const setting = { language: options.locale as Language, tree: options.new ? {} : experienced, backend };
    const shots = await open(phone, setting)
      .then(() => shootSteps(phone, name))
      .catch(broken);
    await phone.putAway().catch(broken);
    await backend.stop();
    rmSync(data, { recursive: true });
    return shots;
  }

  const shots: Shot[][] = [];
  let next = 0;
  const work = async () => {
    while (next < wanted.length) {
      const at = next++;
      shots[at] = await visit(wanted[at]!);
    }
  };
  await Promise.all(Array.from({ length: Math.min(availableParallelism(), 6) }, work));

  const taken = shots.flat();
  const sheets = await contactSheets(browser, taken, { target, width, height });
  await browser.close();
  console.log(`${taken.length} pictures are in ${target}, all of them on ${sheets.join(', ')}. ${faultCount} faults.`);
  if (faultCount > 0 || taken.length === 0) process.exitCode = 1;
}
