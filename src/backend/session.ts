import { logError } from '@/platform/crashLog';
import { createQueue } from '@/platform/queue';
import { forgetTokens, ownerOf } from '@/state/keeping/owner';
import { custody, store } from '@/state/keeping/store';

import { breakOffCalls } from './exchange';
import { ASYNC_KEYS, removeItemValue } from './phoneStorage';

let sessions = 0;

/** Work that began in one session must not end in another: by then somebody else may hold the phone. */
export const currentSession = (): string => `${sessions} ${ownerOf(store.getState())}`;

/** At every sign-in and sign-out. No call of one person runs on in the time of the next. */
export const beginSession = (): void => {
  sessions += 1;
  breakOffCalls();
};

/** Its steps wait for one another, but never for one that the last person has left. */
export function createSessionQueue(): ReturnType<typeof createQueue> {
  let [inTurn, session] = [createQueue(), sessions];
  return (step) => {
    if (session !== sessions) [inTurn, session] = [createQueue(), sessions];
    return inTurn(step);
  };
}

/**
 * Gives a way to ask whether the phone has changed hands since, be it through another tab that shares the tokens. It fails
 * when the storage can't tell.
 */
export function watchSession(): () => Promise<boolean> {
  const session = currentSession();
  const isOver = () => session !== currentSession();
  return () =>
    custody.confirm().then(
      (tree) => !tree || isOver(),
      (error: unknown) => isOver() || Promise.reject(error),
    );
}

const SESSION_KEYS = [
  ASYNC_KEYS.backupTrouble,
  ASYNC_KEYS.AUTH_TOKEN_EXPIRY,
  ASYNC_KEYS.currentReduxStateVersion,
  ASYNC_KEYS.lastSentReduxStateVersion,
];

/** Takes the counters and tokens of the last person off the phone. Fails when a token stays. */
export async function forgetSession(): Promise<void> {
  for (const key of SESSION_KEYS) await removeItemValue(key).catch(logError);
  await forgetTokens();
}
