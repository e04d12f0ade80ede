import { showAlert } from '@/state/alerts';
import { LocaleLookup } from '@/locales';
import { store } from '@/state/store';

import { cacheAuthToken, forgetAuthToken } from './authToken';
import { failure, type BackendCall, type Outcome } from './defineCall';
import { currentSession } from './session';
import { isSigningOut, logout } from './signOut';

/**
 * Runs a call with a valid token. A refused token is renewed once; a person whom the backend refuses again
 * is signed out. Every other failure leaves the person signed in and is told by the call's own alert.
 */
export async function APICaller<Input, Value>(
  call: BackendCall<Input, Value>,
  input: Input,
  attempt = 1,
): Promise<Outcome<Value>> {
  const session = currentSession();
  const token = await cacheAuthToken().catch(() => failure('failed'));
  if (session !== currentSession()) return failure('signedOut');
  const outcome = token.ok ? await call(token.value, input) : token;
  if (session !== currentSession()) return failure('signedOut');
  if (outcome.ok) return outcome;

  const { reason } = outcome;
  const isSignedIn = store.getState().currentUserState.loginState.loginStatus;
  if (attempt === 1 && reason === 'refused') {
    await forgetAuthToken();
    return APICaller(call, input, 2);
  }
  // Whoever signs out learns once, at the end, how that went.
  if (isSigningOut()) return outcome;
  if (attempt === 2 && (reason === 'refused' || reason === 'signedOut')) {
    if (isSignedIn) void logout(store.dispatch, false);
    showAlert({ title: LocaleLookup('backend_error'), message: LocaleLookup('backend_try_again_later') });
  } else if (call.alert && isSignedIn && reason === 'signedOut') {
    showAlert({ title: LocaleLookup('backend_sign_in_again'), message: LocaleLookup('backend_sign_in_again_how') });
  } else if (call.alert) {
    showAlert({ title: LocaleLookup(call.alert) });
  }
  return outcome;
}
