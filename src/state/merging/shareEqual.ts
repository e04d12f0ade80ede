const isBranch = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

/** The value, made of our own objects wherever the two are equal, so that what is known of those holds for it. */
export function shareEqual<Value>(value: Value, own: unknown): Value;
export function shareEqual(value: unknown, own: unknown): unknown {
  if (value === own || !isBranch(value) || !isBranch(own) || Array.isArray(value) !== Array.isArray(own)) return value;
  const keys = Object.keys(value);
  const shared = keys.map((key) => shareEqual(value[key], own[key]));
  if (keys.length === Object.keys(own).length && keys.every((key, at) => key in own && shared[at] === own[key])) {
    return own;
  }
  if (keys.every((key, at) => shared[at] === value[key])) return value;
  return Array.isArray(value) ? shared : Object.fromEntries(keys.map((key, at) => [key, shared[at]]));
}
