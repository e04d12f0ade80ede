let session = 0;

/** Work that began in one session must not end in another: by then somebody else may hold the phone. */
export const currentSession = (): number => session;

/** At every sign-in and sign-out. */
export const beginSession = (): void => {
  session += 1;
};
