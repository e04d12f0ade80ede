import { bareError } from './bareError';

/**
 * For what may fail without harm, and often does: the makers find it in the debugger, and no report leaves the
 * phone. The error's message stays out of it, as it may quote a person.
 */
export const noteFailure =
  (what: string) =>
  (error: unknown): void =>
    console.debug(what, bareError(error));
