import { execFileSync, spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

import { chromium, type Browser } from 'playwright-core';

/** The first has no window and works faster; any of the others will do. */
const NAMES = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
];

function isProgram(file: string): boolean {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** Where it lies on a Mac and on Windows, which do not name it on their path. */
const USUAL_PLACES = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
  'C:\\Program Files (x86)\\Microsoft\\Edge\\Application\\msedge.exe',
];

function lookForChromium(): string | undefined {
  const folders = (process.env['PATH'] ?? '').split(delimiter);
  const onPath = NAMES.flatMap((name) => folders.map((folder) => join(folder, name)));
  return process.env['CHROMIUM'] || [...onPath, ...USUAL_PLACES].find(isProgram);
}

/** Without these letters a picture of the app in Kannada is a row of boxes. */
const hasIndianLetters = () => spawnSync('fc-list', [':lang=kn'], { encoding: 'utf8' }).stdout?.trim() !== '';

/** The browser in which the app is tested and looked at. On a bare Debian machine it is installed first. */
export function findChromium(): string {
  const isBareDebian = process.getuid?.() === 0 && existsSync('/etc/debian_version');
  if (isBareDebian && !(lookForChromium() && hasIndianLetters())) {
    console.log('Installing Chromium ...');
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
    execFileSync('apt-get', ['update', '-qq'], { env });
    execFileSync('apt-get', ['install', '-y', '-qq', 'chromium-headless-shell', 'fonts-noto-core'], { env });
  }
  const found = lookForChromium();
  if (found) return found;
  throw new Error('The tests need Chromium or Chrome. Install it, or say where it is: CHROMIUM=/path/to/chromium');
}

/** Whatever link is pressed in it, it reaches nothing beyond this machine. */
export const launchChromium = (executablePath = findChromium()): Promise<Browser> =>
  chromium.launch({
    executablePath,
    args: [
      '--no-proxy-server',
      '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE localhost',
      // A microphone that beeps, and that nobody is asked for.
      '--use-fake-device-for-media-stream',
      '--use-fake-ui-for-media-stream',
    ],
  });
