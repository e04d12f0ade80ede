/*
 * Signs a person in through Google's browser script and turns its callbacks into one SignInResult.
 * askGoogle loads the script if the page lacks it, initializes it and then prompts; the first
 * callback to resolve settles the answer. A flag shared by all calls turns away a second one
 * meanwhile.
 */
import type { SignInResult } from './googleSignIn.types';

const SCRIPT = 'https://accounts.google.com/gsi/client';

interface PromptMoment {
  isSkippedMoment(): boolean;
  isDismissedMoment(): boolean;
  getDismissedReason(): string;
}

/** The part of Google's own script for browsers that is used here. */
interface GoogleIdentity {
  initialize(options: { client_id: string; callback(reply: { credential: string }): void }): void;
  prompt(listener: (moment: PromptMoment) => void): void;
  disableAutoSelect(): void;
}

declare global {
  interface Window {
    google?: { accounts: { id: GoogleIdentity } };
  }
}

async function loadIdentity(): Promise<GoogleIdentity | undefined> {
  if (!window.google) {
    const script = document.createElement('script');
    script.src = SCRIPT;
    await new Promise((resolve) => {
      // A failed load resolves too: window.google is then still missing, and askGoogle answers
      // servicesMissing instead of waiting forever.
      script.onload = script.onerror = resolve;
      document.head.append(script);
    });
  }
  return window.google?.accounts.id;
}

let isAsking = false;

/** Shows Google's own account choice in the page. */
export async function askGoogle(clientId: string): Promise<SignInResult> {
  if (isAsking) return { outcome: 'inProgress' };
  // Set before the first await, so that a second press during loading already gets inProgress.
  isAsking = true;
  const identity = await loadIdentity();
  const result = identity
    ? await new Promise<SignInResult>((resolve) => {
        identity.initialize({
          client_id: clientId,
          callback: ({ credential }) => resolve({ outcome: 'signedIn', tokens: { idToken: credential } }),
        });
        identity.prompt((moment) => {
          // A dismissal for credential_returned is a success whose token comes through the
          // callback; taken for a closing, it could settle the promise as cancelled first.
          const isClosed = moment.isDismissedMoment() && moment.getDismissedReason() !== 'credential_returned';
          if (moment.isSkippedMoment() || isClosed) resolve({ outcome: 'cancelled' });
        });
      })
    : ({ outcome: 'servicesMissing' } as const);
  isAsking = false;
  return result;
}

export const forgetGoogleAccount = (): void => window.google?.accounts.id.disableAutoSelect();
