import { isRecord } from './layOver';

const same = (one: unknown, other: unknown): boolean => {
  if (one === other) return true;
  if (Array.isArray(one) && Array.isArray(other)) {
    return one.length === other.length && one.every((entry, at) => same(entry, other[at]));
  }
  if (!isRecord(one) || !isRecord(other)) return false;
  const keys = new Set([...Object.keys(one), ...Object.keys(other)]);
  return [...keys].every((key) => same(one[key], other[key]));
};

/** Journals, letters and plans keep their entries under a running count. */
const isJournal = (record: Record<string, unknown>): boolean => {
  const entries = Object.entries(record);
  return (
    entries.length > 0 &&
    entries.every(([key, entry]) => /^\d+$/.test(key) && isRecord(entry) && Array.isArray(entry.answer))
  );
};

const withNew = (older: readonly unknown[], newer: readonly unknown[]): unknown[] => [
  ...older,
  ...newer.filter((entry) => !older.some((present) => same(present, entry))),
];

/**
 * Joins two copies that grew apart from one start. What only one of them changed stays changed, entries that a
 * person wrote all stay, and where both changed the same thing the newer copy wins.
 */
export const mergeTrees = (older: unknown, newer: unknown, start: unknown): unknown => {
  if (same(newer, start)) return older;
  if (same(older, start)) return newer;
  if (Array.isArray(older) && Array.isArray(newer)) return withNew(older, newer);
  if (!isRecord(older) || !isRecord(newer)) return newer;
  if (isJournal(older) && isJournal(newer)) {
    return Object.fromEntries(withNew(Object.values(older), Object.values(newer)).map((entry, at) => [at, entry]));
  }
  const from = isRecord(start) ? start : {};
  const keys = new Set([...Object.keys(older), ...Object.keys(newer)]);
  return Object.fromEntries(
    [...keys].map((key) => {
      if (!(key in newer)) return [key, older[key]];
      if (!(key in older)) return [key, newer[key]];
      return [key, mergeTrees(older[key], newer[key], from[key])];
    }),
  );
};
