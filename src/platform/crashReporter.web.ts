/*
 * Puts log lines and errors as text into one outbox, which posts them as JSON to the backend's
 * crash path. Errors that nobody caught come in through bareError, so their messages stay behind.
 */
import { localPaths } from './localBackend';
import { config } from '@/config';

import { bareError } from './bareError';
import type { CrashReporter } from './crashReporter.types';
import { Outbox } from './Outbox';

const outbox = new Outbox<string>(async (lines) => {
  const body = JSON.stringify(lines);
  const reply = await fetch(config.backendHost + localPaths.crash, { method: 'POST', body, keepalive: true });
  return reply.ok;
}, 2000);

export const crashReporter: CrashReporter = {
  log: (line) => outbox.add(line),
  report: ({ name, frames }) => outbox.add(`${name}\n${frames}`),
};

window.addEventListener('error', ({ error }) => crashReporter.report(bareError(error)));
window.addEventListener('unhandledrejection', ({ reason }) => crashReporter.report(bareError(reason)));
// A hidden page may never run again, so what waits goes now; keepalive lets the request outlive
// the page.
document.addEventListener('visibilitychange', () => {
  if (document.visibilityState === 'hidden') void outbox.flush();
});
