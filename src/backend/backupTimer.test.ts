/*
 * Tests what the backup timer does over hours and restarts while the backend fails, refuses or
 * can't be reached. Each test starts with asha signed in and the timer running, so the sign-in has
 * already made a first upload and tries are counted from a number taken before. The clock is faked
 * together with the intervals, because both the rests between tries and the age of a trouble are
 * reckoned from Date.now().
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

import { calls, type TestBackend } from '../../server/TestBackend';
import { TestPhone } from './testPhone';

const logError = vi.hoisted(() => vi.fn<(error: Error) => void>());

vi.mock('@/platform/googleSignIn', () => ({ googleSignIn: { signOut: async () => undefined } }));
vi.mock('@/platform/crashLog', () => ({ logError }));
vi.mock('@/locales', () => ({ LocaleLookup: (key: string) => key, Translation: (key: string) => key }));

type App = Awaited<ReturnType<TestPhone['openApp']>>;
let phone: TestPhone;
let backend: TestBackend;
let app: App;

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval', 'Date'] });
  phone = await TestPhone.unpack();
  ({ backend } = phone);
  app = await phone.openApp();
  await app.signIn('asha');
  app.startBackupTimer();
});

afterEach(async () => {
  vi.useRealTimers();
  await phone.putAway();
});

async function write(text: string) {
  app.selfDiscovery.creators.setResponse('level1', { mood: { answer: text } })(app.store.dispatch);
  await new Promise((resolve) => setTimeout(resolve, 0));
}

/** The phone lies aside, and then the app is open for a minute. */
async function passHours(hours: number) {
  // Setting the clock fires no interval, so even 24 hours bring a single tick, the one of the
  // minute that follows.
  vi.setSystemTime(Date.now() + hours * 3_600_000);
  await phone.passMinute();
}

async function restart() {
  // The new app knows only what is stored: the noted trouble lasts, while the count of failures
  // starts again at 0.
  await app.persistor.flush();
  app = await phone.openApp();
  app.startBackupTimer();
}

const tries = async () => (await backend.received(calls.saveBackup)).length;

it('a backup that keeps failing is told once, and again only after it has worked', async () => {
  // The second round shows that a success wipes the note, so that a new failure is told again
  // after its own hour.
  for (const text of ['sad', 'worse']) {
    await write(text);
    await backend.fail(calls.saveBackup, { status: 500 });
    await phone.passMinute();
    // The trouble has only just begun, and noteTrouble waits until it is an hour old.
    expect(app.readAlerts()).toEqual([]);
    expect(logError.mock.lastCall?.[0].name).toBe('Backup failed');
    await passHours(2);
    expect(app.readAlerts()).toEqual(['backend_backup_fails']);
    await restart();
    await passHours(24);
    expect(app.readAlerts()).toEqual([]);

    await backend.recover();
    await passHours(1);
    expect(phone.stored.has('backupTrouble')).toBe(false);
  }
});

it('what a full phone has not kept either is never said to be on it', async () => {
  phone.isFull = true;
  await write('sad');
  await backend.fail(calls.saveBackup, { status: 500 });
  const before = await tries();
  // After two hours the trouble is old enough, but persistor.flush() fails on a full phone, so
  // isOnPhone() says no and the alert waits.
  for (const hours of [0, 2]) {
    await passHours(hours);
    // The app tries a few times to store what it sends.
    await new Promise((resolve) => setTimeout(resolve, 1000));
  }
  expect([await tries(), app.readAlerts()]).toEqual([before + 2, []]);
  phone.isFull = false;
  await passHours(1);
  expect(app.readAlerts()).toEqual(['backend_backup_fails']);
});

it.each([
  { what: 'something to send', words: 'sad', call: calls.saveBackup },
  { what: 'nothing to send after a start', words: undefined, call: calls.readBackup },
])('a backend in trouble is asked less and less often by a phone with $what', async ({ words, call }) => {
  if (words) await write(words);
  else await restart();
  const asked = async () => (await backend.received(call)).length;
  const before = await asked();
  await backend.fail(call, { status: 503 });
  for (let minute = 1; minute <= 28; minute += 1) await phone.passMinute();
  // After failure n the phone rests 2^(n-1) - 1 minutes, so 0, 1, 3, 7 and 15. The tries fall on
  // minutes 1, 2, 3, 6, 13 and 28.
  expect((await asked()) - before).toBe(6);
});

it('what is written last goes up as the phone is put away, whatever went before', async () => {
  await backend.fail(calls.saveBackup, { status: 503 });
  await write('sad');
  // Leaves the timer at rest: after tries in minutes 1, 2, 3 and 6 the next would be due in minute
  // 13. backUpNow() doesn't ask isResting().
  for (let minute = 1; minute <= 10; minute += 1) await phone.passMinute();
  await backend.recover();
  app.backUpNow();
  await write('better');
  // The first backup may have packed its tree before 'better' was written. Meetings wait for one
  // another, so this one follows and takes it along.
  app.backUpNow();
  await vi.waitFor(() => expect(JSON.stringify(backend.backupOf('asha')?.tree)).toContain('better'), 4000);
});

it('a phone without a network is told nothing, and goes on as soon as it has one', async () => {
  await write('sad');
  phone.isOnline = false;
  for (let hour = 1; hour <= 5; hour += 1) await passHours(1);
  expect(app.readAlerts()).toEqual([]);
  phone.isOnline = true;
  const before = await tries();
  await phone.passMinute();
  // Being out of reach doesn't count as a failure, so there is no rest to sit out after five
  // hours.
  expect(await tries()).toBe(before + 1);
});

it('what is more than the backend takes is sent once, and again when it is less', async () => {
  const before = await tries();
  await backend.fail(calls.saveBackup, { status: 413 });
  await write('long'.repeat(100));
  await phone.passMinute();
  expect(app.readAlerts()).toEqual(['backend_backup_full']);
  await restart();
  await passHours(24);
  // The noted length is less than a week old and the tree no shorter, so isKnownTooLong() holds
  // the upload back.
  expect([await tries(), app.readAlerts()]).toEqual([before + 1, []]);

  await backend.recover();
  // Replaces an answer of 400 characters, which brings the tree below the noted length.
  await write('short');
  await passHours(1);
  expect(await tries()).toBe(before + 2);
  expect(phone.stored.has('backupTrouble')).toBe(false);
});
