import { parseArgs } from 'node:util';

import { bundle, runTool } from './bundles';

/**
 * Builds what has changed and starts the local backend, which serves the app in the browser. Its settings are variables,
 * as in `PORT=4650 npm start`.
 */
export async function main(): Promise<void> {
  parseArgs();
  console.log('Preparing the app ...');
  try {
    const [webFolder] = await Promise.all([process.env['WEB_FOLDER'] ?? bundle('web'), runTool('documents')]);
    process.env['WEB_FOLDER'] = webFolder;
  } catch (error) {
    const { stdout = '', stderr = '', message } = error as { stdout?: string; stderr?: string; message: string };
    console.error(`The app could not be built.\n${(stdout + stderr).trim() || message}`);
    process.exit(1);
  }
  await import('../server/main');
}
