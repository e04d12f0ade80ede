import { Alert, Platform } from 'react-native';

import { config } from '@/config';

import type { GoogleSignIn } from './googleSignIn.types';
import { localPaths, type LocalAccount } from './localBackend';

/** An alert on Android has room for no more. */
const BUTTONS = 3;
const PATIENCE = 10_000;

async function ask<Answer>(path: string, body?: object): Promise<Answer> {
  const giveUp = new AbortController();
  const timer = setTimeout(() => giveUp.abort(), PATIENCE);
  const reply = await fetch(config.backendHost + path, {
    method: body ? 'POST' : 'GET',
    // The backend hands tokens to no page but its own, and an app has no origin unless it names one.
    headers: { Origin: new URL(config.backendHost).origin, 'Content-Type': 'application/json' },
    body: body && JSON.stringify(body),
    signal: giveUp.signal,
  }).finally(() => clearTimeout(timer));
  if (!reply.ok) throw new Error(`The local backend answered ${reply.status}`);
  return (await reply.json()) as Answer;
}

const choose = (accounts: LocalAccount[]): Promise<LocalAccount | undefined> =>
  new Promise((answer) => {
    const isAndroid = Platform.OS === 'android';
    const shown = isAndroid && accounts.length > BUTTONS ? accounts.slice(0, BUTTONS - 1) : accounts;
    const rest = accounts.slice(shown.length);
    const cancel = () => answer(undefined);
    Alert.alert(
      'Choose an account',
      `These are the made-up accounts of the backend at ${config.backendHost}.`,
      [
        ...shown.map((account) => ({ text: account.accountName, onPress: () => answer(account) })),
        ...(rest.length > 0 ? [{ text: 'Others', onPress: () => answer(choose(rest)) }] : []),
        ...(isAndroid ? [] : [{ text: 'Cancel', style: 'cancel' as const, onPress: cancel }]),
      ],
      { cancelable: true, onDismiss: cancel },
    );
  });

/** Stands in for Google in a development build. Only developers see it, so its words are not translated. */
export const localSignIn: GoogleSignIn = {
  async signIn() {
    const accounts = await ask<LocalAccount[]>(localPaths.accountList).catch((error: unknown) => {
      Alert.alert(`No backend answers at ${config.backendHost}`, 'See "On a phone" in the README.');
      throw error;
    });
    const account = await choose(accounts);
    if (!account) return { outcome: 'cancelled' };
    const { idToken } = await ask<{ idToken: string }>(localPaths.accountToken, { person: account.id });
    return { outcome: 'signedIn', tokens: { idToken } };
  },
  renewTokens: async () => undefined,
  signOut: async () => {},
};
