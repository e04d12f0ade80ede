import { localPaths, type AccountMessage } from './localBackend';
import { config } from '@/config';

import type { SignInResult } from './googleSignIn.types';

const CLOSED_CHECK_INTERVAL = 300;

let accountWindow: Window | null = null;

/** Opens the local backend's account page and waits for the person that is chosen there. */
export async function chooseLocalAccount(): Promise<SignInResult> {
  if (accountWindow && !accountWindow.closed) {
    accountWindow.focus();
    return { outcome: 'inProgress' };
  }
  const page = new URL(localPaths.account, config.backendHost);
  page.searchParams.set('app', window.location.origin);
  const opened = window.open(page, 'pelorin-account', 'popup,width=420,height=560');
  if (!opened) throw new Error('The browser did not let the account page open');
  accountWindow = opened;

  return new Promise((resolve) => {
    const answer = (result: SignInResult) => {
      window.removeEventListener('message', hear);
      clearInterval(closedCheck);
      accountWindow = null;
      resolve(result);
    };
    const hear = ({ origin, source, data }: MessageEvent<AccountMessage>) => {
      if (origin !== page.origin || source !== opened || data.type !== 'pelorin-account') return;
      if (data.outcome === 'chosen') answer({ outcome: 'signedIn', tokens: { idToken: data.idToken } });
      else answer({ outcome: 'cancelled' });
    };
    // The page answers and closes in one go, and its answer may arrive after the closing shows.
    let wasClosed = false;
    const closedCheck = setInterval(() => {
      if (wasClosed) answer({ outcome: 'cancelled' });
      wasClosed = opened.closed;
    }, CLOSED_CHECK_INTERVAL);
    window.addEventListener('message', hear);
  });
}
