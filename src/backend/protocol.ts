/** What the app and its backend agree on. The local backend in `server` reads the same names. */

export const API_VERSION = '2.0';

/** The state version a sign-out counts from when the phone has none. */
export const COUNTER_FALLBACK = '0';

export const headerNames = { token: 'X-ZUMO-AUTH', apiVersion: 'X-API-VERSION' } as const;

export const paths = {
  signIn: '/pelorin/.auth/login/google',
  signOut: '/pelorin/.auth/logout',
  me: '/pelorin/api/users/me',
  appVersion: '/pelorin/api/app/version',
  myState: '/pelorin/api/states/mine',
} as const;

export { localPaths, type AccountMessage } from '../platform/localBackend';
