/*
 * Reads, writes and removes the app's stored strings by key. Token keys go to the credentials
 * store and the others to the held storage, a choice made anew on each call, so callers need not
 * know where a value lies.
 */
import { heldStorage } from '@/platform/heldStorage';
import { credentials, TOKEN_KEYS } from '@/state/keeping/owner';
import { STATE_VERSION_KEY } from '@/state/keeping/stateVersion';

export const ASYNC_KEYS = {
  ...TOKEN_KEYS,
  AUTH_TOKEN_EXPIRY: 'authTokenExpiry',
  NUM_VISIT: 'visitNum',
  currentReduxStateVersion: STATE_VERSION_KEY,
  lastSentReduxStateVersion: 'lastSentReduxStateVersion',
  backupTrouble: 'backupTrouble',
  owesPushAddress: 'owesPushAddress',
} as const;

const secretKeys = new Set<string>(Object.values(TOKEN_KEYS));
const placeOf = (key: string) => (secretKeys.has(key) ? credentials : heldStorage);

export const storeData = (key: string, value: string): Promise<void> => placeOf(key).set(key, value);

export async function retrieveData(key: string): Promise<string | null> {
  try {
    // The await keeps a rejected read inside the try; returned bare, it would bypass the catch.
    return await placeOf(key).get(key);
  } catch {
    throw new Error(`Cannot read key ${key} from async storage`);
  }
}

export async function removeItemValue(key: string): Promise<void> {
  await placeOf(key).remove(key);
}

/** The whole number stored under a key, or none. */
export async function retrieveNumber(key: string): Promise<number | undefined> {
  // A missing value parses to NaN and gives undefined, while a stored "0" stays 0.
  const number = Number.parseInt((await retrieveData(key)) ?? '', 10);
  return Number.isNaN(number) ? undefined : number;
}
