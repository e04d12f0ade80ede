import { googleSignIn } from '@/platform/googleSignIn';
import type { GoogleTokens } from '@/platform/googleSignIn.types';
import { storage } from '@/platform/storage';

import { postToGetTokenUserServices } from './calls';
import { failure, isRefused, type Outcome } from './defineCall';
import { ASYNC_KEYS, removeItemValue, retrieveData, retrieveNumber, storeData } from './phoneStorage';
import { createSessionQueue, watchSession } from './session';

/** The moment a JSON web token ends, in milliseconds. */
function readExpiry(token: string): number | undefined {
  try {
    const payload = token.split('.')[1]!.replace(/-/g, '+').replace(/_/g, '/');
    const { exp } = JSON.parse(atob(payload)) as { exp?: number };
    return exp && exp * 1000;
  } catch {
    return undefined;
  }
}

export async function forgetAuthToken(): Promise<void> {
  await removeItemValue(ASYNC_KEYS.AUTH_TOKEN);
  await removeItemValue(ASYNC_KEYS.AUTH_TOKEN_EXPIRY);
}

/** The backend expects the id token under another name than Google's own library gives it. */
export const storeGoogleTokens = ({ idToken, ...others }: GoogleTokens): Promise<void> =>
  storeData(ASYNC_KEYS.GOOGLE_TOKENS, JSON.stringify({ id_token: idToken, ...others }));

async function exchangeGoogleTokens(): Promise<Outcome<string>> {
  const googleTokens = await retrieveData(ASYNC_KEYS.GOOGLE_TOKENS);
  if (!googleTokens) return failure('signedOut');
  const fcmToken = await storage.get('FCM_Token');
  if (fcmToken) await storeData(ASYNC_KEYS.owesPushAddress, fcmToken);
  return postToGetTokenUserServices('', { ...JSON.parse(googleTokens), fcmToken });
}

/** Google's tokens are short-lived, so a refusal is final only when Google has no new ones to give. */
async function signInAgain(isOver: () => Promise<boolean>): Promise<Outcome<string>> {
  const outcome = await exchangeGoogleTokens();
  if (!isRefused(outcome)) return outcome;
  const newTokens = await googleSignIn.renewTokens().catch(() => null);
  if (await isOver()) return failure('signedOut');
  if (newTokens === null) return failure('offline');
  if (newTokens) await storeGoogleTokens(newTokens);
  const last = newTokens ? await exchangeGoogleTokens() : outcome;
  return isRefused(last) ? failure('signedOut') : last;
}

async function findAuthToken(): Promise<Outcome<string>> {
  const isOver = watchSession();
  const token = await retrieveData(ASYNC_KEYS.AUTH_TOKEN);
  const expiry = await retrieveNumber(ASYNC_KEYS.AUTH_TOKEN_EXPIRY);
  if (token && (expiry === undefined || expiry > Date.now())) return { ok: true, value: token };
  if (token) await forgetAuthToken();

  const outcome = await signInAgain(isOver);
  if (await isOver()) return failure('signedOut');
  if (!outcome.ok) return outcome;
  const newExpiry = readExpiry(outcome.value);
  await storeData(ASYNC_KEYS.AUTH_TOKEN, outcome.value);
  if (newExpiry) await storeData(ASYNC_KEYS.AUTH_TOKEN_EXPIRY, String(newExpiry));
  return outcome;
}

const inTurn = createSessionQueue();

/**
 * A backend token: the stored one while it holds, else a new one for the stored Google tokens. One call at a time gets it
 * for all, as Google's library on Android gives up on the first who asks when a second one does.
 */
export const cacheAuthToken = (): Promise<Outcome<string>> => inTurn(findAuthToken);
