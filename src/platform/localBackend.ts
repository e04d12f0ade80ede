/** Paths that only the local backend has. */
export const localPaths = { account: '/account', telemetry: '/telemetry', crash: '/crash' } as const;

/** What the local account page posts to the window that opened it. */
export type AccountMessage =
  | { type: 'pelorin-account'; outcome: 'chosen'; idToken: string }
  | { type: 'pelorin-account'; outcome: 'cancelled' };
