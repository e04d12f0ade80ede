import type { IncomingMessage } from 'node:http';

import type { ZodType } from 'zod';

import { Refusal } from './calls';

const DEFAULT_LIMIT = 64 * 1024;

/** Reads a body once, however often it is asked for, and stops at the limit. */
export function bodyReader(request: IncomingMessage, limit = DEFAULT_LIMIT) {
  let reading: Promise<string> | undefined;

  async function read(): Promise<string> {
    if (Number(request.headers['content-length'] ?? 0) > limit) throw new Refusal(413, 'The body is too large');
    const chunks: Buffer[] = [];
    let size = 0;
    for await (const chunk of request as AsyncIterable<Buffer>) {
      size += chunk.length;
      if (size > limit) throw new Refusal(413, 'The body is too large');
      chunks.push(chunk);
    }
    return Buffer.concat(chunks).toString('utf8');
  }

  const text = () => (reading ??= read());

  async function json<T>(shape: ZodType<T>): Promise<T> {
    let value: unknown;
    try {
      value = JSON.parse(await text());
    } catch (error) {
      if (error instanceof Refusal) throw error;
      throw new Refusal(400, 'The body is not JSON');
    }
    const checked = shape.safeParse(value);
    if (checked.success) return checked.data;
    const [issue] = checked.error.issues;
    throw new Refusal(400, `${issue?.path.join('.') || 'The body'}: ${issue?.message}`);
  }

  return { text, json };
}
