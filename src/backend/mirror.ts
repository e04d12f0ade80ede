import { turnAway } from './signOut';
import { isMeetingDue, meetBackup } from './stateCopy';

const PERIOD_MS = 60_000;

let timer: ReturnType<typeof setInterval> | undefined;
let isUnderWay = false;

async function mirrorState() {
  if (!(await isMeetingDue())) return;
  const outcome = await meetBackup();
  if (!outcome.ok && outcome.reason === 'refused') turnAway();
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
  if (timer !== undefined) void tick();
}

export function stopStateMirror(): void {
  clearInterval(timer);
  timer = undefined;
}
