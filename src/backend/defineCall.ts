import { config } from '@/config';
import type { LocaleKey } from '@/locales';
import { isRecord } from '@/state/layOver';

import { API_VERSION, headerNames } from './protocol';

/**
 * offline: no answer came. refused: the backend does not accept the person. failed: it could not do its
 * part. overtaken: what the call builds on has changed at the backend meanwhile. signedOut: there is nothing to sign
 * in with any more, or the person has left.
 */
export type Failure = { ok: false; reason: 'offline' | 'refused' | 'failed' | 'overtaken' | 'signedOut' };
export type Outcome<Value> = { ok: true; value: Value } | Failure;

export const failure = (reason: Failure['reason']): Failure => ({ ok: false, reason });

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
  alert?: LocaleKey;
};

const TIME_LIMIT_MS = 30_000;

export const jsonHeaders = { Accept: 'application/json', 'Content-Type': 'application/json' };

const version2APIHeaders = (token: string): Record<string, string> => ({
  [headerNames.token]: token,
  [headerNames.apiVersion]: API_VERSION,
  ...jsonHeaders,
});

/** Makes a call from its row. It never throws: what went wrong is in its outcome. */
export function defineCall<Input = void, Value = null>(row: CallRow<Input, Value>): BackendCall<Input, Value> {
  const { method, path, headers = version2APIHeaders, body, take, takeBare, alert } = row;
  const read = takeBare ?? (take && ((reply: unknown) => (isRecord(reply) ? take(reply) : undefined)));

  async function call(token: string, input: Input): Promise<Outcome<Value>> {
    const stop = new AbortController();
    const limit = setTimeout(() => stop.abort(), TIME_LIMIT_MS);
    try {
      const reply = await fetch(config.backendHost + (typeof path === 'string' ? path : path(input)), {
        method,
        headers: headers(token),
        body: body && JSON.stringify(body(input)),
        signal: stop.signal,
      });
      if (reply.status === 401 || reply.status === 403) return failure('refused');
      if (!reply.ok) return failure(reply.status === 409 ? 'overtaken' : 'failed');
      if (!read) return { ok: true, value: null as Value };
      const value = read(await reply.json());
      return value === undefined ? failure('failed') : { ok: true, value };
    } catch (error) {
      return failure(error instanceof SyntaxError ? 'failed' : 'offline');
    } finally {
      clearTimeout(limit);
    }
  }

  return Object.assign(call, { alert });
}
