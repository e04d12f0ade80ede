import { GoogleSignin, isErrorWithCode, statusCodes } from '@react-native-google-signin/google-signin';

import { config } from '@/config';

import type { GoogleSignIn, SignInResult } from './googleSignIn.types';
import type * as LocalAccount from './localAccount.native';

let signIns = 0;

async function signIn(): Promise<SignInResult> {
  signIns += 1;
  try {
    await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
    // Android offers no choice while it knows an account, and that may be of whoever had the phone before.
    await GoogleSignin.signOut();
    const { type } = await GoogleSignin.signIn();
    if (type === 'cancelled') return { outcome: 'cancelled' };
    return { outcome: 'signedIn', tokens: await GoogleSignin.getTokens() };
  } catch (error) {
    const code = isErrorWithCode(error) ? error.code : undefined;
    if (code === statusCodes.IN_PROGRESS) return { outcome: 'inProgress' };
    if (code === statusCodes.PLAY_SERVICES_NOT_AVAILABLE) return { outcome: 'servicesMissing' };
    throw error;
  }
}

const google: GoogleSignIn = {
  signIn,
  async renewTokens() {
    const { type } = await GoogleSignin.signInSilently();
    return type === 'success' ? GoogleSignin.getTokens() : undefined;
  },
  async signOut() {
    const before = signIns;
    // Nobody waits for this, and it may end when the next person has signed in.
    await GoogleSignin.revokeAccess().finally(() => (before === signIns ? GoogleSignin.signOut() : undefined));
  },
};

function chooseWayIn(): GoogleSignIn {
  // Asked for here and not above, so that a release does not even hold the made-up people's way in.
  if (__DEV__ && !config.googleWebClientId)
    return (require('./localAccount.native') as typeof LocalAccount).localSignIn;
  GoogleSignin.configure({
    webClientId: config.googleWebClientId,
    iosClientId: config.googleIosClientId,
    offlineAccess: false,
  });
  return google;
}

export const googleSignIn = chooseWayIn();
