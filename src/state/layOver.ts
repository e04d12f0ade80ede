export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Nothing, for a text that is no JSON. */
export function parseJson(text: unknown): unknown {
  try {
    return JSON.parse(String(text));
  } catch {
    return undefined;
  }
}

/**
 * A stored value over the initial one, so that whoever reads it finds the kind of value it expects: stored
 * values win where they are of the same kind, members that an older copy lacks keep their start, and members
 * that only the stored record has stay, because answers are kept under keys of their own. A value that needs no
 * mending comes back itself.
 */
export function layOver<T>(initial: T, stored: unknown): T;
export function layOver(initial: unknown, stored: unknown): unknown {
  if (Array.isArray(initial)) {
    if (!Array.isArray(stored)) return initial;
    return stored.includes(null) ? stored.filter((entry) => entry !== null) : stored;
  }
  if (isRecord(initial)) {
    if (!isRecord(stored)) return initial;
    const known = Object.keys(initial).map((key) => [key, layOver(initial[key], stored[key])] as const);
    return known.every(([key, value]) => value === stored[key]) ? stored : { ...stored, ...Object.fromEntries(known) };
  }
  // Null marks a choice not made yet; every choice is kept as text.
  const kind = initial === null ? 'string' : typeof initial;
  return typeof stored === kind ? stored : initial;
}
