import { endTyping } from '@/platform/typing';

import { askToSignInAgain } from './APICaller';
import { currentSession } from './session';
import { isSigningOut, turnAway } from './signOut';
import { isMeetingDue, meetBackup } from './stateCopy';

const PERIOD_MS = 60_000;

let timer: ReturnType<typeof setInterval> | undefined;
let isUnderWay = false;
let warnedIn: string | undefined;

async function mirrorState() {
  const session = currentSession();
  if (!(await isMeetingDue())) return;
  const outcome = await meetBackup();
  if (outcome.ok || session !== currentSession() || isSigningOut()) return;
  if (outcome.reason === 'refused') turnAway();
  // A sign-out on another phone takes Google's consent from this one too. No later tick will fare better.
  if (outcome.reason === 'signedOut' && warnedIn !== session) {
    warnedIn = session;
    askToSignInAgain();
  }
}

/** A tick that fails leaves everything to the next one. */
async function tick() {
  if (isUnderWay) return;
  isUnderWay = true;
  await mirrorState().catch(() => undefined);
  isUnderWay = false;
}

/** Runs while a member is signed in; starting it again changes nothing. */
export function startStateMirror(): void {
  timer ??= setInterval(() => void tick(), PERIOD_MS);
}

/** Many write something and put the phone away, long before the minute is over. */
export function mirrorNow(): void {
  endTyping();
  if (timer !== undefined) void tick();
}

export function stopStateMirror(): void {
  clearInterval(timer);
  timer = undefined;
}
