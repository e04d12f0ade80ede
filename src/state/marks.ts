import { nextTurn } from '@/platform/typing';

import type { Marks } from './application';
import { fingerprint, onceForEach } from './fingerprint';
import { markOfEntry, whole, type Join } from './joins';
import { isRecord } from './layOver';
import { initialState, listedJoins, type RootState } from './tree';

export const valueAt = (tree: RootState, place: string): unknown =>
  place.split('.').reduce<unknown>((branch, key) => (isRecord(branch) ? branch[key] : undefined), tree);

const listedPlaces = listedJoins.flatMap(({ places }) => places);

function unlisted(place: string, start: unknown): Join[] {
  if (listedPlaces.includes(place)) return [];
  if (!isRecord(start) || !listedPlaces.some((listed) => listed.startsWith(`${place}.`))) return [whole(place)];
  return Object.entries(start).flatMap(([key, value]) => unlisted(`${place}.${key}`, value));
}

/** Between them they cover the tree. */
export const parts = [...listedJoins, ...Object.entries(initialState).flatMap(([key, slice]) => unlisted(key, slice))];

export const nameOf = ({ places }: Join) => places[0]!;

export const valuesOf = (tree: RootState, { places }: Join) => places.map((place) => valueAt(tree, place));

/** The marks that are known of each slice. */
const marksIn = onceForEach(() => new Map<Join, string>());

export function markOf(tree: RootState, part: Join): string {
  const known = marksIn(valueAt(tree, nameOf(part).split('.')[0]!));
  if (!known.has(part)) known.set(part, part.mark?.(valuesOf(tree, part)) ?? markOfEssence(tree, part));
  return known.get(part)!;
}

/** Half a frame. */
const SHARE_MS = 8;

/** Marks the entries of all journals a little at a time. After a start none is marked, and years of them take long. */
export async function markJournals(tree: RootState): Promise<void> {
  let since = Date.now();
  const journals = parts.filter((part) => 'holds' in part).map((part) => valueAt(tree, nameOf(part)));
  for (const entry of journals.flatMap((journal) => (isRecord(journal) ? Object.values(journal) : []))) {
    markOfEntry(entry);
    if (Date.now() - since < SHARE_MS) continue;
    await nextTurn();
    since = Date.now();
  }
}

function markOfEssence(tree: RootState, part: Join): string {
  const values = valuesOf(tree, part);
  return fingerprint(part.essence ? part.essence(values) : values);
}

/** The marks of those parts of a tree that are not as in a fresh start. */
export function marksOf(tree: RootState): Marks {
  const marks = parts.map((part) => ({ part, mark: markOf(tree, part) }));
  const used = marks.filter(({ part, mark }) => mark !== markOf(initialState, part));
  return Object.fromEntries(used.map(({ part, mark }) => [nameOf(part), mark]));
}

/** How a part looked in the tree that these marks were taken of. */
export const markIn = (marks: Marks, part: Join): string => marks[nameOf(part)] ?? markOf(initialState, part);

const isOldMark = (part: Join, mark: string | undefined) => !!part.mark && !!mark && !mark.includes('.');

/** Whether the part looks as one of these marks says. */
export function looksAs(tree: RootState, part: Join, marks: Marks): boolean {
  const mark = marks[nameOf(part)];
  return isOldMark(part, mark) ? markOfEssence(tree, part) === mark : markOf(tree, part) === markIn(marks, part);
}
