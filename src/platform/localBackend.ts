/** Paths that only the local backend has. */
export const localPaths = {
  account: '/account',
  accountList: '/account/people',
  accountToken: '/account/token',
  telemetry: '/telemetry',
  crash: '/crash',
} as const;

/** What the local account page posts to the window that opened it. */
export type AccountMessage =
  | { type: 'pelorin-account'; outcome: 'chosen'; idToken: string }
  | { type: 'pelorin-account'; outcome: 'cancelled' };

/** One of the made-up people, as a phone is told of them. */
export type LocalAccount = { id: string; accountName: string };
