import { isRecord } from './layOver';

const inKeyOrder = (_: string, value: unknown) =>
  isRecord(value) ? Object.fromEntries(Object.entries(value).sort(([one], [other]) => (one < other ? -1 : 1))) : value;

/** A short text that differs when the value does, whatever the order of its members. It guards no secret. */
export function fingerprint(value: unknown): string {
  const text = JSON.stringify([value], inKeyOrder);
  let [low, high] = [0x811c9dc5, text.length];
  for (let at = 0; at < text.length; at += 1) {
    low = Math.imul(low ^ text.charCodeAt(at), 0x01000193);
    high = Math.imul(high ^ (high >>> 15) ^ low, 0x5bd1e995);
  }
  return `${(low >>> 0).toString(36)}-${(high >>> 0).toString(36)}`;
}

/** Tells few values apart, where many marks are kept. */
export const shortly = (value: unknown): string => fingerprint(value).split('-')[0]!;

/**
 * Works something out once for each object. What has not changed is the same object, and to go through years of notes
 * again takes a phone longer than many frames.
 */
export function onceForEach<Result>(work: (value: unknown) => Result): (value: unknown) => Result {
  const results = new WeakMap<object, Result>();
  return (value) => {
    if (!isBranch(value)) return work(value);
    if (!results.has(value)) results.set(value, work(value));
    return results.get(value)!;
  };
}

/** The value, made of our own objects wherever the two are equal, so that what is known of those holds for it. */
export function shareEqual<Value>(value: Value, own: unknown): Value;
export function shareEqual(value: unknown, own: unknown): unknown {
  if (value === own || !isBranch(value) || !isBranch(own) || Array.isArray(value) !== Array.isArray(own)) return value;
  const keys = Object.keys(value);
  const shared = keys.map((key) => shareEqual(value[key], own[key]));
  if (keys.length === Object.keys(own).length && keys.every((key, at) => key in own && shared[at] === own[key])) {
    return own;
  }
  return Array.isArray(value) ? shared : Object.fromEntries(keys.map((key, at) => [key, shared[at]]));
}

const isBranch = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;
