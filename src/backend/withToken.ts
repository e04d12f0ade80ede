import { logError } from '@/platform/crashLog';

import { cacheAuthToken, forgetAuthToken } from './authToken';
import { failure, isRefused, type BackendCall, type Outcome } from './defineCall';
import { watchSession } from './session';

/**
 * Runs a call with a token of the person whose tree is open, and tells nobody how it went. A refused token is
 * renewed once, so "refused" is the backend's last word.
 */
export async function withToken<Input, Value>(call: BackendCall<Input, Value>, input: Input): Promise<Outcome<Value>> {
  const isOver = watchSession();

  async function attempt(): Promise<Outcome<Value>> {
    const token = await cacheAuthToken();
    // Asked with the token in hand: the name beside the tokens changes before they do.
    if (await isOver()) return failure('signedOut');
    const outcome = token.ok ? await call(token.value, input) : token;
    return (await isOver()) ? failure('signedOut') : outcome;
  }

  try {
    const first = await attempt();
    if (!isRefused(first)) return first;
    await forgetAuthToken();
    return await attempt();
  } catch (error) {
    logError(error);
    return failure('failed');
  }
}
