import type { Lineage } from './application';
import { fingerprint } from './fingerprint';
import { whole, type Join } from './joins';
import { isRecord } from './layOver';
import { changeAt } from './slice';
import { initialState, listedJoins, type RootState } from './tree';

const valueAt = (tree: RootState, place: string): unknown =>
  place.split('.').reduce<unknown>((branch, key) => (isRecord(branch) ? branch[key] : undefined), tree);

const listedPlaces = listedJoins.flatMap(({ places }) => places);

function unlisted(place: string, start: unknown): Join[] {
  if (listedPlaces.includes(place)) return [];
  if (!isRecord(start) || !listedPlaces.some((listed) => listed.startsWith(`${place}.`))) return [whole(place)];
  return Object.entries(start).flatMap(([key, value]) => unlisted(`${place}.${key}`, value));
}

/** Between them they cover the tree. */
const parts = [...listedJoins, ...Object.entries(initialState).flatMap(([key, slice]) => unlisted(key, slice))];

const nameOf = ({ places }: Join) => places[0]!;

const valuesOf = (tree: RootState, { places }: Join) => places.map((place) => valueAt(tree, place));

function markOf(tree: RootState, part: Join): string {
  const values = valuesOf(tree, part);
  return fingerprint(part.essence ? part.essence(values) : values);
}

const rankOf = (tree: RootState, part: Join) => part.rank?.(valuesOf(tree, part)) ?? 0;

export const lineageOf = (tree: RootState): Lineage => tree.currentApplicationState.lineage;

export const withLineage = (tree: RootState, change: Partial<Lineage>): RootState =>
  changeAt(tree, 'currentApplicationState.lineage', (lineage) => ({ ...lineage, ...change }));

/** The fingerprints of those parts of a tree that are not as in a fresh start. */
export function marksOf(tree: RootState): Lineage['marks'] {
  const marks = parts.map((part) => ({ part, mark: markOf(tree, part) }));
  const used = marks.filter(({ part, mark }) => mark !== markOf(initialState, part));
  return Object.fromEntries(used.map(({ part, mark }) => [nameOf(part), mark]));
}

const markAtStart = (tree: RootState, part: Join) => lineageOf(tree).marks[nameOf(part)] ?? markOf(initialState, part);

const hasChanged = (tree: RootState, part: Join) => markOf(tree, part) !== markAtStart(tree, part);

/** The tree changed the part, and the other one no longer holds what that change began from. */
const hasChangedUnaware = (tree: RootState, other: RootState, part: Join) =>
  hasChanged(tree, part) && markOf(other, part) !== markAtStart(tree, part);

/** Whether the tree holds anything that the copy it grew from does not. */
export const hasGrown = (tree: RootState): boolean => parts.some((part) => hasChanged(tree, part));

/**
 * Joins two trees of one person, each part in the way that its slice names. Where one side must give way, the higher
 * rank counts, a change beats none, ours beats theirs, and between two unchanged ones the later copy counts.
 */
export function joinTrees(ours: RootState, theirs: RootState): RootState {
  const isOursLater = lineageOf(ours).version > lineageOf(theirs).version;
  let joined = theirs;
  for (const part of parts) {
    const lead = rankOf(ours, part) - rankOf(theirs, part);
    const isOursNewer = hasChanged(ours, part) || (isOursLater && !hasChanged(theirs, part));
    const oursLeads = lead === 0 ? isOursNewer : lead > 0;
    const isClash = () => hasChangedUnaware(ours, theirs, part) || hasChangedUnaware(theirs, ours, part);
    for (const place of part.places) {
      const value = part.join(valueAt(ours, place), valueAt(theirs, place), oursLeads, isClash);
      joined = changeAt(joined, place as never, () => value as never);
    }
  }
  const { version, marks } = lineageOf(isOursLater ? ours : theirs);
  return withLineage(joined, { version, marks });
}

/** Joins the backend's copy into a tree, which from then on has grown from that copy. */
export function joinCopy(tree: RootState, copy: RootState, version: number): RootState {
  const marks = marksOf(copy);
  const known = lineageOf(tree);
  if (version === known.version && fingerprint(marks) === fingerprint(known.marks)) return tree;
  // A copy may have been written over ours blindly. Then all counts as changed here that differs from where it began.
  const base = lineageOf(copy);
  const isBlind = version <= known.version || (base.version > 0 && base.version < known.version);
  const ours = isBlind ? withLineage(tree, { version: 0, marks: base.marks }) : tree;
  return joinTrees(ours, withLineage(copy, { version, marks }));
}
