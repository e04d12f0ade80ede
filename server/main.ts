/*
 * Starts the backend from environment variables, with defaults for the port and the folders, and
 * prints its address or why it failed.
 */
import path from 'node:path';

import { startBackend } from './backend';

const root = path.join(__dirname, '..');
const { env } = process;
const port = Number(env.PORT ?? 4649);

startBackend({
  port,
  host: env.HOST,
  dataFolder: env.DATA_FOLDER ?? path.join(root, 'server', 'data'),
  webFolder: env.WEB_FOLDER ?? path.join(root, 'dist'),
  contentFolder: path.join(root, 'content', 'built'),
  forTests: env.FOR_TESTS === '1',
  sessionSeconds: env.SESSION_SECONDS ? Number(env.SESSION_SECONDS) : undefined,
}).then(
  ({ address, stop }) => {
    console.log(`Pelorin is at ${address}`);
    // Each handler runs once, so a second signal of the same kind meets Node's default and ends
    // the process, even if stop() is still at work.
    for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => void stop());
  },
  (error: NodeJS.ErrnoException) => {
    if (error.code === 'EADDRINUSE') {
      console.error(`Port ${port} is already in use. Close what runs there, or choose another: PORT=${port + 1}`);
    } else {
      console.error(`The backend could not start: ${error.message}`);
    }
    process.exitCode = 1;
  },
);
