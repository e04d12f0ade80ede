import { showAlert } from '@/state/alerts';
import { LocaleLookup } from '@/locales';
import { store } from '@/state/keeping/store';

import type { BackendCall, Outcome } from './defineCall';
import { currentSession } from './session';
import { isSigningOut, turnAway } from './signOut';
import { withToken } from './withToken';

export const askToSignInAgain = (): void =>
  showAlert({ title: LocaleLookup('backend_sign_in_again'), message: LocaleLookup('backend_sign_in_again_how') });

/**
 * Runs a call with a valid token. A refused token is renewed once; a person whom the backend refuses again
 * is signed out. Every other failure leaves the person signed in and is told by the call's own alert.
 */
export async function APICaller<Input, Value>(call: BackendCall<Input, Value>, input: Input): Promise<Outcome<Value>> {
  const session = currentSession();
  const outcome = await withToken(call, input);
  // Whoever signs out learns once, at the end, how that went.
  if (outcome.ok || session !== currentSession() || isSigningOut()) return outcome;

  const isSignedIn = store.getState().currentUserState.loginState.loginStatus;
  if (outcome.reason === 'refused') {
    turnAway();
  } else if (call.alert && isSignedIn && outcome.reason === 'signedOut') {
    askToSignInAgain();
  } else if (call.alert) {
    showAlert({ title: LocaleLookup(call.alert) });
  }
  return outcome;
}
