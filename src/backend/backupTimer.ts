import { askToSignInAgain } from './APICaller';
import { forgetTrouble, isKnownTooLong, isOutOfReach, noteTrouble } from './backupTrouble';
import { currentSession } from './session';
import { isSigningOut, turnAway } from './signOut';
import { hasMet, isMeetingDue, meetBackup } from './backup';

const PERIOD_MS = 60_000;
const LONGEST_REST = 30;

let timer: ReturnType<typeof setInterval> | undefined;
let warnedIn: string | undefined;
let failures = 0;
let lastFailure = 0;

/** A backend that is in trouble is asked less and less often. One failure alone may be a mishap. */
function isResting(): boolean {
  const rest = Math.min(2 ** (failures - 1) - 1, LONGEST_REST) * PERIOD_MS;
  const rested = Date.now() - lastFailure;
  return rested >= 0 && rested < rest;
}

function restLonger() {
  failures += 1;
  lastFailure = Date.now();
}

async function backUp() {
  const session = currentSession();
  const isDue = await isMeetingDue();
  // After each start it is read once, for what another phone has written.
  if (!isDue && hasMet()) return;
  if (await isKnownTooLong()) return restLonger();
  const outcome = await meetBackup();
  if (session !== currentSession() || isSigningOut()) return;
  if (outcome.ok) {
    failures = 0;
    return forgetTrouble();
  }
  if (await isOutOfReach(outcome.reason)) return;
  restLonger();
  // Nobody has to hear that there was no news.
  if (!isDue) return;
  if (outcome.reason === 'refused') {
    turnAway();
  } else if (outcome.reason === 'signedOut') {
    // A sign-out on another phone takes Google's consent from this one too.
    if (warnedIn !== session) askToSignInAgain();
    warnedIn = session;
  } else {
    await noteTrouble(outcome.reason);
  }
}

/** Runs while a member is signed in; starting it again changes nothing. */
export function startBackupTimer(): void {
  timer ??= setInterval(() => isResting() || backUpNow(), PERIOD_MS);
}

/** Also for whoever puts the phone away: the next chance may be tomorrow. What fails is left to the next time. */
export function backUpNow(): void {
  if (timer !== undefined) backUp().catch(() => undefined);
}

export function stopBackupTimer(): void {
  clearInterval(timer);
  timer = undefined;
  failures = 0;
}
