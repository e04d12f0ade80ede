import { config } from '@/config';

import { chooseLocalAccount } from './localAccount.web';
import { askGoogle, forgetGoogleAccount } from './googleIdentity.web';
import type { GoogleSignIn } from './googleSignIn.types';

const clientId = config.googleWebClientId;

/** Only a build without a client id of its own meets the local backend's made-up people. */
export const googleSignIn: GoogleSignIn = {
  signIn: () => (clientId ? askGoogle(clientId) : chooseLocalAccount()),
  renewTokens: async () => undefined,
  signOut: async () => (clientId ? forgetGoogleAccount() : undefined),
};
