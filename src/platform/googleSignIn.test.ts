import { expect, it, vi } from 'vitest';

import type { GoogleSignIn } from './googleSignIn.types';

/** As Google's library on Android: it offers a choice of accounts only while it knows none. */
const google = vi.hoisted(() => ({
  known: '',
  chosen: '',
  endRevocation: () => {},
  configure: () => {},
  hasPlayServices: async () => true,
  async signIn() {
    google.known ||= google.chosen;
    return { type: 'success' };
  },
  signOut: async () => void (google.known = ''),
  getTokens: async () => ({ idToken: google.known }),
  revokeAccess: () => new Promise<void>((resolve) => (google.endRevocation = resolve)),
}));
vi.mock('@react-native-google-signin/google-signin', () => ({ GoogleSignin: google }));
vi.mock('@/config', () => ({ config: {} }));
vi.stubGlobal('__DEV__', false);

/** Named apart, as the browser's types know nothing of the phones' library. */
const file = './googleSignIn.native';

it('whoever presses chooses an account, and keeps it when Google is late to let the last one go', async () => {
  const { googleSignIn } = (await import(file)) as { googleSignIn: GoogleSignIn };
  google.chosen = 'asha';
  await googleSignIn.signIn();
  const leaving = googleSignIn.signOut();
  google.chosen = 'imran';
  expect(await googleSignIn.signIn()).toEqual({ outcome: 'signedIn', tokens: { idToken: 'imran' } });
  google.endRevocation();
  await leaving;
  expect(google.known).toBe('imran');
});
