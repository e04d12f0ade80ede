import type { IncomingMessage } from 'node:http';

import type { ZodType } from 'zod';

import type { Person } from '../features/people';
import type { Services } from '../services';

export type Reply = {
  status?: number;
  headers?: Record<string, string>;
  /** A record becomes JSON; a text or bytes go out as they are. */
  body?: unknown;
};

/** An answer that ends a call early. Its message goes to the caller, so it names no token and no text. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

export type Call = {
  services: Services;
  request: IncomingMessage;
  /** This backend's own address as the caller sees it. */
  origin: string;
  url: URL;
  params: Record<string, string>;
  text(): Promise<string>;
  json<T>(shape: ZodType<T>): Promise<T>;
  /** The parts of a multipart body by their names. */
  form<T>(shape: ZodType<T>): Promise<T>;
};

export type SignedInCall = Call & { person: Person; session: string };

type Place = {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  /** A part that starts with a colon matches anything and is given as a parameter. */
  path: string;
  /** Largest body in bytes; 64 KB when not given. */
  bodyLimit?: number;
  /** The app names no version of the API in this call. */
  unversioned?: true;
};

/** `open` calls need no token; all others are answered only with a valid one and know their person. */
export type Route =
  | (Place & { open: true; answer(call: Call): Reply | Promise<Reply> })
  | (Place & { open?: false; answer(call: SignedInCall): Reply | Promise<Reply> });

/** One feature's share of the backend: its tables and its calls. */
export type Feature = { schema?: string; routes: Route[] };

export function matchPath(pattern: string, pathname: string): Record<string, string> | undefined {
  const expected = pattern.split('/');
  const given = pathname.split('/');
  if (expected.length !== given.length) return undefined;
  const params: Record<string, string> = {};
  for (const [index, part] of expected.entries()) {
    if (part.startsWith(':')) params[part.slice(1)] = given[index]!;
    else if (part !== given[index]) return undefined;
  }
  return params;
}
