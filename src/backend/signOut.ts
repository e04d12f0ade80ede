import { showAlert } from '@/state/alerts';
import { LocaleLookup } from '@/locales';
import { logError } from '@/platform/crashLog';
import { googleSignIn } from '@/platform/googleSignIn';
import { setIsUserTherapist } from '@/state/application';
import type { Dispatch } from '@/state/slice';
import { persistor, RootReducerUpdate, store } from '@/state/store';
import { initialState } from '@/state/tree';
import { setLoginStatus, setUserInfo } from '@/state/user';

import { APICaller } from './APICaller';
import { Logout } from './calls';
import { failure } from './defineCall';
import { ASYNC_KEYS, removeItemValue, retrieveNumber } from './phoneStorage';
import { COUNTER_FALLBACK } from './protocol';
import { beginSession } from './session';
import { findSetAside, setTreeAside } from './setAside';
import { treeOwner, uploadTree } from './stateCopy';

const GOOGLE_TIME_LIMIT_MS = 5000;

const SESSION_KEYS = [
  ASYNC_KEYS.AUTH_TOKEN,
  ASYNC_KEYS.AUTH_TOKEN_EXPIRY,
  ASYNC_KEYS.GOOGLE_TOKENS,
  ASYNC_KEYS.currentReduxStateVersion,
  ASYNC_KEYS.lastSentReduxStateVersion,
];

/** Takes the tokens and counters of the last person off the phone. */
export async function forgetSession(): Promise<void> {
  for (const key of SESSION_KEYS) await removeItemValue(key).catch(logError);
}

/** Makes sure that the tree is at the backend, or else set aside, before it leaves the screen. */
async function keepTree(pushState: boolean): Promise<'atBackend' | 'aside'> {
  const owner = treeOwner();
  if (!owner || store.getState().currentApplicationState.isExpert) return 'atBackend';
  const counted = (await retrieveNumber(ASYNC_KEYS.currentReduxStateVersion)) ?? Number(COUNTER_FALLBACK);
  const backupWasRead = (await retrieveNumber(ASYNC_KEYS.lastSentReduxStateVersion)) !== undefined;
  if (pushState && backupWasRead && (await uploadTree(counted + 1))) return 'atBackend';
  const goesBeyondBackup = backupWasRead || (await findSetAside(owner)) !== undefined;
  await setTreeAside(owner, { version: goesBeyondBackup ? counted : 0, tree: store.getState() });
  return 'aside';
}

/** With `pushState` the backend gets the tree once more and is told of the sign-out. */
async function thingsToDoUponLogout(dispatch: Dispatch, pushState: boolean): Promise<void> {
  const kept = await keepTree(pushState).catch(logError);
  const isBackendTold = pushState && (await APICaller(Logout, undefined).catch(() => failure('failed'))).ok;

  beginSession();
  setLoginStatus(false)(dispatch);
  setUserInfo({})(dispatch);
  setIsUserTherapist(false)(dispatch);
  store.dispatch({ type: RootReducerUpdate.UPDATE_STORE, payload: initialState });
  await persistor.flush().catch(logError);
  await forgetSession();
  if (pushState && !(isBackendTold && kept === 'atBackend')) {
    showAlert({
      title: LocaleLookup('backend_signed_out_alone'),
      message: LocaleLookup('backend_signed_out_alone_how'),
    });
  }
}

/** Google's part may fail or hang without a network. The person leaves the phone all the same. */
async function leaveGoogle(): Promise<void> {
  const limit = new Promise<void>((resolve) => setTimeout(resolve, GOOGLE_TIME_LIMIT_MS));
  await Promise.race([googleSignIn.signOut().catch(() => undefined), limit]);
}

let leaving: Promise<void> | undefined;

export const isSigningOut = (): boolean => leaving !== undefined;

/** Signs out. Callers may wait for it or watch the tree; a second call joins the first. */
export function logout(dispatch: Dispatch, pushState = true): Promise<void> {
  leaving ??= leaveGoogle()
    .then(() => thingsToDoUponLogout(dispatch, pushState))
    .finally(() => {
      leaving = undefined;
    });
  return leaving;
}
