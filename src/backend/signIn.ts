import { logError } from '@/platform/crashLog';
import type { GoogleTokens } from '@/platform/googleSignIn.types';
import { inTime } from '@/platform/pause';
import { nobodysTree } from '@/state/keeping/owner';
import { changeAt, type Dispatch } from '@/state/slice';
import { custody, persistor, store } from '@/state/keeping/store';
import type { RootState } from '@/state/tree';
import { setLoginStatus, type UserInfo } from '@/state/user';

import { APICaller } from './APICaller';
import { storeGoogleTokens } from './authToken';
import { getUserInfo } from './calls';
import { failure, type Outcome } from './defineCall';
import { beginSession, currentSession, forgetSession } from './session';
import { settlePushAddress } from './pushAddress';
import { signedOut } from './signOut';
import { populateReduxFromServerOnLogin } from './backup';

/** A phone that is slow to change its push address keeps nobody waiting: `tellPushAddress` comes after it. */
const PUSH_LIMIT_MS = 5000;

function freshTreeOf(person: UserInfo): RootState {
  const tree = changeAt(nobodysTree(store.getState()), 'currentUserState.loginState.userInfo', () => person);
  return changeAt(tree, 'currentApplicationState.isExpert', () => person.isTherapist);
}

/** Nothing of whoever had the phone before is left in the store, in "root" or among the tokens. */
async function clearPhone(): Promise<void> {
  await signedOut();
  beginSession();
  await forgetSession();
  persistor.doubtStored();
  await custody.handOver(nobodysTree(store.getState()));
  await persistor.flush().catch(logError);
}

/**
 * Signs a person in with the tokens that Google gave. When it fails, the person has already been told and
 * can try again.
 */
export async function thingsToDoUponSuccessfulLogin(
  googleTokens: GoogleTokens,
  dispatch: Dispatch,
): Promise<Outcome<UserInfo>> {
  await clearPhone();
  await inTime(PUSH_LIMIT_MS)(settlePushAddress());
  await storeGoogleTokens(googleTokens);

  const reply = await APICaller(getUserInfo, undefined);
  if (!reply.ok) {
    await forgetSession().catch(logError);
    return reply;
  }
  await custody.handOver(freshTreeOf(reply.value));
  const session = currentSession();
  if (!reply.value.isTherapist) await populateReduxFromServerOnLogin();
  if (session !== currentSession()) return failure('signedOut');
  setLoginStatus(true)(dispatch);
  return reply;
}
