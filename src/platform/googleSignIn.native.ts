import { GoogleSignin, isErrorWithCode, statusCodes } from '@react-native-google-signin/google-signin';

import { config } from '@/config';

import type { GoogleSignIn, SignInResult } from './googleSignIn.types';

GoogleSignin.configure({
  webClientId: config.googleWebClientId,
  iosClientId: config.googleIosClientId,
  offlineAccess: false,
});

async function signIn(): Promise<SignInResult> {
  try {
    await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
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

export const googleSignIn: GoogleSignIn = {
  signIn,
  async renewTokens() {
    const { type } = await GoogleSignin.signInSilently();
    return type === 'success' ? GoogleSignin.getTokens() : undefined;
  },
  async signOut() {
    await GoogleSignin.revokeAccess().finally(() => GoogleSignin.signOut());
  },
};
