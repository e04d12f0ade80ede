import { isRecord } from '../layOver';

const inKeyOrder = (_: string, value: unknown) =>
  isRecord(value) ? Object.fromEntries(Object.entries(value).sort(([one], [other]) => (one < other ? -1 : 1))) : value;

/** A short text that differs when the value does, whatever the order of its members. It guards no secret. */
export function fingerprint(value: unknown): string {
  const text = JSON.stringify(value, inKeyOrder);
  let [low, high] = [0x811c9dc5, text.length];
  for (let at = 0; at < text.length; at += 1) {
    low = Math.imul(low ^ text.charCodeAt(at), 0x01000193);
    high = Math.imul(high ^ (high >>> 15) ^ low, 0x5bd1e995);
  }
  return (low >>> 0).toString(36) + (high >>> 0).toString(36);
}
