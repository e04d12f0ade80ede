import { LocaleLookup, type LocaleKey } from '@/locales';
import { logError } from '@/platform/crashLog';
import { ConnectivityCheck } from '@/platform/networkState';
import { showAlert } from '@/state/alerts';
import { isRecord, parseJson } from '@/state/layOver';
import { persistor, store } from '@/state/keeping/store';

import type { Failure } from './defineCall';
import { ASYNC_KEYS, removeItemValue, retrieveData, storeData } from './phoneStorage';

const HOUR_MS = 3_600_000;
const WEEK_MS = 7 * 24 * HOUR_MS;

/** What the phone remembers of a backup that fails, until it works again. */
interface Trouble {
  since: number;
  isTold?: boolean;
  /** The length of a tree that was more than the backend takes. */
  tooLong?: number;
}

/** Of a clock that was put back no more is known than how far. */
const age = (moment: number) => Math.abs(Date.now() - moment);

async function findTrouble(): Promise<Trouble | undefined> {
  const stored = parseJson(await retrieveData(ASYNC_KEYS.backupTrouble));
  return isRecord(stored) ? (stored as unknown as Trouble) : undefined;
}

export async function forgetTrouble(): Promise<void> {
  if (await findTrouble()) await removeItemValue(ASYNC_KEYS.backupTrouble);
}

/** What was too much once is not sent in vain again and again. After a week the backend may have learnt to take it. */
export async function isKnownTooLong(): Promise<boolean> {
  const { since = 0, tooLong } = (await findTrouble()) ?? {};
  return tooLong !== undefined && age(since) < WEEK_MS && JSON.stringify(store.getState()).length >= tooLong;
}

const say = (title: LocaleKey, message: LocaleKey) =>
  showAlert({ title: LocaleLookup(title), message: LocaleLookup(message) });

const isOnPhone = (): Promise<boolean> =>
  persistor.flush().then(
    () => true,
    () => false,
  );

/** Whether it is only the phone that has no network. */
export const isOutOfReach = async (reason: Failure['reason']): Promise<boolean> =>
  reason === 'offline' && (await ConnectivityCheck.isNetworkAvailable().catch(() => undefined)) === false;

/** Tells the person once, when a backup has failed for so long that they should know what that means. */
export async function noteTrouble(reason: Failure['reason']): Promise<void> {
  logError(Object.assign(new Error(), { name: `Backup ${reason}` }));

  const { since = Date.now(), isTold = false } = (await findTrouble()) ?? {};
  const isTooLong = reason === 'tooLarge';
  // A phone that can't keep it either has said so itself, and then all this would be too good to be true.
  const isTime = isTooLong || (age(since) >= HOUR_MS && (await isOnPhone()));
  const trouble: Trouble = isTooLong
    ? { since: Date.now(), isTold: true, tooLong: JSON.stringify(store.getState()).length }
    : { since, isTold: isTold || isTime };
  await storeData(ASYNC_KEYS.backupTrouble, JSON.stringify(trouble));
  if (isTold || !isTime) return;
  if (isTooLong) say('backend_backup_full', 'backend_backup_full_why');
  else say('backend_backup_fails', 'backend_backup_fails_why');
}
