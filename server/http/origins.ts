import { isIP } from 'node:net';

const LOOPBACK = new Set(['localhost', '127.0.0.1', '[::1]']);

/**
 * The app may come from another port of this machine (a development server), never from another machine.
 */
export function isSameMachine(origin: string, own: string): boolean {
  if (!URL.canParse(origin)) return false;
  const [theirs, ours] = [new URL(origin), new URL(own)];
  if (theirs.origin !== origin) return false;
  return theirs.hostname === ours.hostname || (LOOPBACK.has(theirs.hostname) && LOOPBACK.has(ours.hostname));
}

/** A foreign page can point a name of its own at this machine, and would then pass for the app. */
export const isOwnName = ({ hostname }: URL): boolean =>
  hostname === 'localhost' || isIP(hostname.replace(/^\[|\]$/g, '')) !== 0;
