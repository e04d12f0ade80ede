import { noteFailure } from '@/platform/debugLog';
import { clearNotifications, renewPushAddress } from '@/platform/push';
import { storage } from '@/platform/storage';
import { NOBODY, ownerOf } from '@/state/keeping/owner';
import { store } from '@/state/keeping/store';

import { cacheAuthToken, forgetAuthToken } from './authToken';
import { ASYNC_KEYS, retrieveData } from './phoneStorage';
import { createSessionQueue } from './session';

async function leaveAddress(): Promise<void> {
  if (ownerOf(store.getState()) !== NOBODY) return;
  await clearNotifications();
  // The last sign-in gave this address to the backend, which goes on announcing that person's replies there.
  const owed = await retrieveData(ASYNC_KEYS.owesPushAddress);
  if (!owed || owed !== (await storage.get('FCM_Token'))) return;
  await renewPushAddress();
  await clearNotifications();
}

const inTurn = createSessionQueue();

/**
 * While nobody is signed in, the phone shows and gets nothing that is meant for whoever had it. Without a network the next
 * try is as good.
 */
export const settlePushAddress = (): Promise<void> =>
  inTurn(leaveAddress).catch(noteFailure('The phone keeps its push address for now'));

/** The backend learns of a new address only with a sign-in, and the next one may be a day away. */
export async function tellPushAddress(): Promise<void> {
  await forgetAuthToken();
  await cacheAuthToken();
}
