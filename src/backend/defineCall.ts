import { config } from '@/config';
import type { LocaleKey } from '@/locales';
import { isRecord, parseJson } from '@/state/layOver';

import { exchange, type Answer } from './exchange';
import { API_VERSION, headerNames, paths } from './protocol';

/**
 * offline: no answer came. refused: the backend does not accept the token, or the person. failed: it could not do its
 * part. tooLarge: it takes less at a time. overtaken: what the call builds on has changed at the backend meanwhile.
 * signedOut: there is nothing to sign in with any more, or the person has left.
 */
export type Failure = {
  ok: false;
  reason: 'offline' | 'refused' | 'failed' | 'tooLarge' | 'overtaken' | 'signedOut';
};
export type Outcome<Value> = { ok: true; value: Value } | Failure;

export const failure = (reason: Failure['reason']): Failure => ({ ok: false, reason });

/** New tokens may change that. */
export const isRefused = (outcome: Outcome<unknown>): boolean => !outcome.ok && outcome.reason === 'refused';

export type BackendCall<Input, Value> = {
  (token: string, input: Input): Promise<Outcome<Value>>;
  /** Says to the person that it did not work. Calls that nobody waits for have none. */
  alert?: LocaleKey;
};

type CallRow<Input, Value> = {
  method: 'GET' | 'POST' | 'PUT';
  path: string | ((input: Input) => string);
  /** The sign-in calls speak no version. */
  headers?: (token: string) => Record<string, string>;
  body?: (input: Input) => unknown;
  /** What the call gives, taken from the reply; undefined when the reply is of no use. Without it, null. */
  take?: (reply: Record<string, unknown>) => Value | undefined;
  /** In place of `take`, for a reply that comes in no envelope: a list, or null. */
  takeBare?: (reply: unknown) => Value | undefined;
  /** Whether an answer that is of no use is a refusal, too. Without it, only a 401 is. */
  refuses?: (answer: Answer) => boolean;
  /** For how long nothing may move. */
  patienceMs?: number;
  alert?: LocaleKey;
};

const PATIENCE_MS = 30_000;

/** What was handed to the phone long ago may still wait for a slow line, so silence means less. */
export const UPLOAD_PATIENCE_MS = 120_000;

export const jsonHeaders = { Accept: 'application/json', 'Content-Type': 'application/json' };

/** What these answer is about whoever asks. */
const ownPaths = [paths.me, paths.myState, paths.conversations];

const version2APIHeaders = (token: string): Record<string, string> => ({
  [headerNames.token]: token,
  [headerNames.apiVersion]: API_VERSION,
  ...jsonHeaders,
});

const refusals: Record<number, Failure['reason']> = {
  401: 'refused',
  409: 'overtaken',
  413: 'tooLarge',
};

/** What an answer comes to. A hotel's network answers every call with a web page, and no call asks the backend for one. */
export function outcomeOf<Value>(
  { status, text }: Answer,
  read?: (reply: unknown) => Value | undefined,
): Outcome<Value> {
  if (status === 0) return failure('offline');
  const isPage = /^\s*</.test(text);
  if (status < 200 || status > 299 || isPage) return failure(refusals[status] ?? 'failed');
  if (!read) return { ok: true, value: null as Value };
  const value = read(parseJson(text));
  return value === undefined ? failure('failed') : { ok: true, value };
}

/** Makes a call from its row. What went wrong is in its outcome. */
export function defineCall<Input = void, Value = null>(row: CallRow<Input, Value>): BackendCall<Input, Value> {
  const { method, path, headers = version2APIHeaders, body, take, takeBare, alert } = row;
  const read = takeBare ?? (take && ((reply: unknown) => (isRecord(reply) ? take(reply) : undefined)));

  async function call(token: string, input: Input): Promise<Outcome<Value>> {
    const place = typeof path === 'string' ? path : path(input);
    const answer = await exchange({
      method,
      address: config.backendHost + place,
      headers: headers(token),
      body: body && JSON.stringify(body(input)),
      patienceMs: row.patienceMs ?? PATIENCE_MS,
    });
    // Some caches go by the path alone, and then an old answer may be about somebody else.
    if (answer.isOld && ownPaths.some((own) => place.startsWith(own))) return failure('failed');
    const outcome = outcomeOf(answer, read);
    return !outcome.ok && row.refuses?.(answer) ? failure('refused') : outcome;
  }

  return Object.assign(call, { alert });
}
