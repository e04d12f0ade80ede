import { lookForChromium } from './browser';
import { bundle, run } from './bundles';

/** Builds what has changed and starts the local backend, which serves the app in the browser. */
export async function main(): Promise<void> {
  console.log('Preparing the app ...');
  try {
    await run('node_modules/tsx/dist/cli.mjs', ['tools/texts.ts']);
    if (lookForChromium()) await run('node_modules/tsx/dist/cli.mjs', ['tools/documents.ts']);
    else console.log('Without Chromium or Chrome, the poems and guides of the resources stay unprinted.');
    process.env['WEB_FOLDER'] ??= await bundle('web');
  } catch (error) {
    const { stdout = '', stderr = '', message } = error as { stdout?: string; stderr?: string; message: string };
    console.error(`The app could not be built.\n${(stdout + stderr).trim() || message}`);
    process.exit(1);
  }
  await import('../server/main');
}
