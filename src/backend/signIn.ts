import type { GoogleTokens } from '@/platform/googleSignIn.types';
import { setIsUserTherapist } from '@/state/application';
import type { Dispatch } from '@/state/slice';
import { setLoginStatus, setUserInfo, type UserInfo } from '@/state/user';

import { APICaller } from './APICaller';
import { storeGoogleTokens } from './authToken';
import { getUserInfo } from './calls';
import type { Outcome } from './defineCall';
import { beginSession } from './session';
import { forgetSession } from './signOut';
import { populateReduxFromServerOnLogin } from './stateCopy';

/**
 * Signs a person in with the tokens that Google gave. When it fails, the person has already been told and
 * can try again.
 */
export async function thingsToDoUponSuccessfulLogin(
  googleTokens: GoogleTokens,
  dispatch: Dispatch,
): Promise<Outcome<UserInfo>> {
  beginSession();
  await forgetSession();
  await storeGoogleTokens(googleTokens);

  const reply = await APICaller(getUserInfo, undefined);
  if (!reply.ok) {
    await forgetSession();
    return reply;
  }
  setUserInfo(reply.value)(dispatch);
  setIsUserTherapist(reply.value.isTherapist)(dispatch);
  if (!reply.value.isTherapist) await populateReduxFromServerOnLogin();
  setLoginStatus(true)(dispatch);
  return reply;
}
