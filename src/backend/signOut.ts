import { showAlert } from '@/state/alerts';
import { LocaleLookup } from '@/locales';
import { logError } from '@/platform/crashLog';
import { noteFailure } from '@/platform/debugLog';
import { googleSignIn } from '@/platform/googleSignIn';
import { inTime } from '@/platform/pause';
import { isDrafted, saveDrafts } from '@/state/keeping/drafts';
import { hasGrown } from '@/state/merging/merge';
import { isLeavingKept, noteLeaving, ownerOf } from '@/state/keeping/owner';
import { setTreeAside } from '@/state/keeping/setAside';
import { updateStateVersion } from '@/state/keeping/stateVersion';
import { custody, persistor, store } from '@/state/keeping/store';
import { initialState, type RootState } from '@/state/tree';
import { findUnsent, isUnsentKept, messagesSent } from '@/state/keeping/unsent';

import { isKnownTooLong } from './backupTrouble';
import { Logout } from './calls';
import { settlePushAddress } from './pushAddress';
import { beginSession, forgetSession, watchSession } from './session';
import { meetBackup } from './backup';
import { withToken } from './withToken';

/** For all that needs a network. */
const LIMIT_MS = 10_000;

const isExpert = () => store.getState().currentApplicationState.isExpert;

/** Much in the tree is not counted as a change, so the last upload does not wait for the counter. */
async function uploadOnceMore(): Promise<boolean> {
  if (isExpert()) return true;
  if (await isKnownTooLong().catch(() => false)) return false;
  await updateStateVersion();
  return (await meetBackup()).ok;
}

/** Sets the tree aside, also what is added to it meanwhile, and says whether it can go without a loss. */
async function keepOnPhone(): Promise<boolean> {
  try {
    for (let kept: RootState | undefined; kept !== store.getState();) {
      kept = store.getState();
      await setTreeAside(kept);
    }
    return true;
  } catch (error) {
    logError(error);
    return !hasGrown(store.getState());
  }
}

/**
 * Whether all that has to outlast the app will, and the next start know of the sign-out. The drafts come after the tree, as
 * whenever they are stored.
 */
const isAllKept = async (isUploaded: boolean): Promise<boolean> =>
  isLeavingKept() &&
  (isUploaded || (await keepOnPhone())) &&
  isUnsentKept(ownerOf(store.getState())) &&
  saveDrafts().then(
    () => true,
    () => false,
  );

/** Whether the phone has the only copy of something. Of the drafts, most hold no more than a choice made on the way. */
async function hasOnlyCopy(): Promise<boolean> {
  const tree = store.getState();
  const unsent = await findUnsent(ownerOf(tree)).catch(() => []);
  const isWritten = unsent.some(([, { text, recording }]) => text || recording);
  return isWritten || isDrafted('letterToMyself') || (!isExpert() && hasGrown(tree));
}

async function clearPhone(): Promise<void> {
  beginSession();
  await custody.handOver(initialState);
  await forgetSession().catch(logError);
  await persistor.flush().catch(logError);
}

/**
 * With `pushState` the backend gets the tree once more and is told of the sign-out. If the app ends on the way, its next
 * start does the rest.
 */
async function thingsToDoUponLogout(pushState: boolean): Promise<void> {
  const isOver = watchSession();
  // In a tab that was left open, the tokens may be the next person's by now, and not ours to end.
  const hasLeftAlready = () => isOver().catch(() => false);
  if (await hasLeftAlready()) return;
  await noteLeaving(true);

  const soon = inTime(LIMIT_MS);
  const isUploaded = pushState && (await soon(uploadOnceMore())) === true;
  if (pushState) await soon(messagesSent());
  if (!(await isAllKept(isUploaded))) {
    await noteLeaving(false);
    showAlert({ title: LocaleLookup('backend_still_signed_in'), message: LocaleLookup('backend_still_signed_in_why') });
    return;
  }
  if (pushState) await soon(withToken(Logout, undefined));
  if (await hasLeftAlready()) return;
  await soon(googleSignIn.signOut().catch(noteFailure('Google was not told of the sign-out')));
  // The screens were open all this while.
  if (hasGrown(store.getState())) await keepOnPhone();
  const isAlone = pushState && (await hasOnlyCopy());
  await clearPhone();
  void settlePushAddress();
  if (isAlone) {
    showAlert({
      title: LocaleLookup('backend_signed_out_alone'),
      message: LocaleLookup('backend_signed_out_alone_how'),
    });
  }
}

let leaving: Promise<void> | undefined;

export const isSigningOut = (): boolean => leaving !== undefined;

/** Settles when no sign-out is under way. */
export const signedOut = async (): Promise<void> => leaving;

/**
 * Signs out, unless that would lose something: then the person stays and is told why. A second call joins the
 * first.
 */
export function logout(pushState = true): Promise<void> {
  leaving ??= thingsToDoUponLogout(pushState).finally(() => {
    leaving = undefined;
  });
  return leaving;
}

/** For a person whom the backend refuses even with a new token. */
export function turnAway(): void {
  if (isSigningOut()) return;
  if (store.getState().currentUserState.loginState.loginStatus) void logout(false);
  showAlert({ title: LocaleLookup('backend_error'), message: LocaleLookup('backend_try_again_later') });
}
