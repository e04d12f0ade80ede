import { spawn } from 'node:child_process';

import { startBackend } from '../server/backend';
import { makeTexts, runTool } from './bundles';

/** The app in the browser, reloaded at every change of its code. Expo prints the address. */
export async function main(): Promise<void> {
  await makeTexts();
  await runTool('documents');
  const backend = await startBackend({ port: 0, dataFolder: 'server/data', contentFolder: 'content/built' });
  const expo = spawn(process.execPath, ['node_modules/expo/bin/cli', 'start', '--web', ...process.argv.slice(2)], {
    stdio: 'inherit',
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', EXPO_PUBLIC_BACKEND_HOST: backend.address },
  });
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => expo.kill(signal));
  expo.once('exit', () => void backend.stop());
}
