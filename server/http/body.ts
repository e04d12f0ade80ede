/*
 * Turns the raw bytes of a request into text, or into JSON or form values checked against a
 * schema. All three readers draw on one shared read, and a body that is too large or does not fit
 * ends in a Refusal.
 */
import type { IncomingMessage } from 'node:http';

import type { ZodType } from 'zod';

import { Refusal } from './calls';

const DEFAULT_LIMIT = 64 * 1024;

function fitted<T>(shape: ZodType<T>, value: unknown): T {
  const checked = shape.safeParse(value);
  if (checked.success) return checked.data;
  // Only the first issue is told: a path of ['a', 'b'] reads "a.b: ...", and an empty path, the
  // value itself, reads "The body: ...".
  const [issue] = checked.error.issues;
  throw new Refusal(400, `${issue?.path.join('.') || 'The body'}: ${issue?.message}`);
}

/** Reads a body once, however often it is asked for, and keeps nothing beyond the limit. */
export function bodyReader(request: IncomingMessage, limit = DEFAULT_LIMIT) {
  let reading: Promise<Buffer> | undefined;

  async function read(): Promise<Buffer> {
    const chunks: Buffer[] = [];
    let size = 0;
    for await (const chunk of request as AsyncIterable<Buffer>) {
      size += chunk.length;
      if (size <= limit) chunks.push(chunk);
    }
    // Whoever is cut off while still sending never hears why.
    if (size > limit) throw new Refusal(413, 'The body is too large');
    return Buffer.concat(chunks);
  }

  // The promise is kept, not its result, so overlapping calls share one read of the stream; a
  // refusal is kept too.
  const bytes = () => (reading ??= read());
  const text = async () => (await bytes()).toString('utf8');

  async function json<T>(shape: ZodType<T>): Promise<T> {
    let value: unknown;
    try {
      value = JSON.parse(await text());
    } catch (error) {
      // The read happens inside this try, so without this line a 413 would turn into a 400.
      if (error instanceof Refusal) throw error;
      throw new Refusal(400, 'The body is not JSON');
    }
    return fitted(shape, value);
  }

  async function form<T>(shape: ZodType<T>): Promise<T> {
    const headers = { 'Content-Type': request.headers['content-type'] ?? '' };
    const parts = await new Response(new Uint8Array(await bytes()), { headers }).formData().catch(() => {
      throw new Refusal(400, 'The body is not a form');
    });
    // Of parts with the same name, the last one wins.
    return fitted(shape, Object.fromEntries(parts as unknown as Iterable<[string, unknown]>));
  }

  return { text, json, form };
}
