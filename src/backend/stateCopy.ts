import { showAlert } from '@/state/alerts';
import { LocaleLookup } from '@/locales';
import { createQueue } from '@/platform/queue';
import { mergeTrees } from '@/state/mergeTrees';
import { persistor, RootReducerUpdate, store } from '@/state/store';
import { initialState, treeFrom } from '@/state/tree';

import { APICaller } from './APICaller';
import { GETReduxFromServer, PUTReduxtoServer } from './calls';
import { ASYNC_KEYS, retrieveNumber, storeData } from './phoneStorage';
import { currentSession } from './session';
import { findSetAside, forgetSetAside } from './setAside';

const { currentReduxStateVersion: COUNTED, lastSentReduxStateVersion: SENT } = ASYNC_KEYS;

/** The id under which the signed-in person's tree is kept. */
export const treeOwner = (): string => String(store.getState().currentUserState.loginState.userInfo.id ?? '');

/** Puts a stored tree in place of the current one. Who is signed in stays as the backend just said. */
function restoreTree(stored: unknown): boolean {
  const tree = treeFrom(stored);
  if (!tree) return false;
  const { currentApplicationState, currentUserState } = store.getState();
  const { userInfo, loginStatus } = currentUserState.loginState;
  store.dispatch({
    type: RootReducerUpdate.UPDATE_STORE,
    payload: {
      ...tree,
      currentApplicationState: { ...tree.currentApplicationState, isExpert: currentApplicationState.isExpert },
      currentUserState: { loginState: { ...tree.currentUserState.loginState, userInfo, loginStatus } },
    },
  });
  return true;
}

function parseTree(data: unknown): unknown {
  try {
    return JSON.parse(String(data));
  } catch {
    return undefined;
  }
}

/** An older tree that arrives late would win, so uploads wait for one another. */
const inTurn = createQueue();

/** Uploads the tree as it is when its turn has come. */
export function uploadTree(version: number): Promise<boolean> {
  const session = currentSession();
  const owner = treeOwner();

  async function upload(): Promise<boolean> {
    if (session !== currentSession()) return false;
    const data = JSON.stringify(store.getState());
    const { ok } = await APICaller(PUTReduxtoServer, { data, version });
    if (!ok) return false;
    await storeData(SENT, String(version));
    await forgetSetAside(owner);
    return true;
  }

  return inTurn(upload).catch(() => false);
}

/**
 * Reads the backend's copy and lets the newer side win. Until this has worked once since the sign-in, there is
 * no last sent version, and nothing is uploaded: the copy may hold years that this phone knows nothing of.
 */
async function meetBackup(isLate = false): Promise<boolean> {
  const session = currentSession();
  const reply = await APICaller(GETReduxFromServer, undefined);
  const owner = treeOwner();
  const aside = await findSetAside(owner);
  if (!reply.ok || session !== currentSession()) return false;

  const { version, data } = reply.value;
  if (version > (aside?.version ?? 0)) {
    const backup = treeFrom(parseTree(data));
    if (!backup) return false;
    // What the person did while the copy could not be had is not given up for it.
    restoreTree(isLate ? mergeTrees(backup, store.getState(), initialState) : backup);
    // A restart would otherwise bring back the old tree and send it over the copy. At a sign-in the old tree is
    // nobody's: a phone that cannot store the new one asks for the next sign-in, and begins here again.
    await persistor.flush().catch((error: unknown) => {
      if (isLate) throw error;
    });
    if (session !== currentSession()) return false;
    await storeData(COUNTED, String(isLate ? version + 1 : version));
    await storeData(SENT, String(version));
    if (!isLate) await forgetSetAside(owner);
    return true;
  }
  const next = Math.max(version, (await retrieveNumber(COUNTED)) ?? 0) + 1;
  if (session !== currentSession()) return false;
  await storeData(COUNTED, String(next));
  await storeData(SENT, '0');
  await uploadTree(next);
  return true;
}

/** At the sign-in of a member: brings back what this phone set aside or what the backend keeps. */
export async function populateReduxFromServerOnLogin(): Promise<void> {
  const aside = await findSetAside(treeOwner());
  if (aside && restoreTree(aside.tree)) await storeData(COUNTED, String(aside.version));
  const met = await meetBackup().catch(() => false);
  if (met) return;
  showAlert({
    title: LocaleLookup('backend_copy_not_reached'),
    message: LocaleLookup('backend_copy_not_reached_message'),
  });
}

/** Brings the backend's copy up to date when something that counts has changed. */
export async function mirrorState(): Promise<void> {
  const session = currentSession();
  const sent = await retrieveNumber(SENT);
  const counted = (await retrieveNumber(COUNTED)) ?? 0;
  if (session !== currentSession()) return;
  if (sent === undefined) await meetBackup(true);
  else if (counted > sent) await uploadTree(counted);
}
