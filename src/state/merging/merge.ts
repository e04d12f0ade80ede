/**
 * Makes one tree of two, after two phones of one person went separate ways. One question decides all: has the other side
 * seen this change?
 *
 * - Each slice lists its parts, and a part is taken apart into items (`parts.ts`): the entries of a journal, the ways in a
 *   kit. A plain value is one item.
 * - Before an upload a phone signs what was changed on it (`history.ts`): "k3f9ab.12" is the twelfth change of k3f9ab.
 * - The tree's `history` keeps the change by which each item came, and the last one of every phone that the tree has seen.
 * - A merge goes through the items. What is new to the other side stays. What the other side has seen, and no longer has,
 *   was taken out there. Where each side has made something new of one item, the part says what becomes of the two.
 */
import { newKey } from '@/platform/newKey';

import type { History } from '../application';
import { changeAt } from '../slice';
import type { RootState } from '../tree';
import {
  countIn,
  hasSeen,
  historyOf,
  isByOtherClient,
  isRecorded,
  sign,
  signForOtherClient,
  withHistory,
} from './history';
import { itemsOf, lookOf, parts, valuesOf } from './items';
import type { Part } from './parts';
import { shareEqual } from './shareEqual';

type Change = string | undefined;

/** Whose form of an item stays. One without a change is missing, or is as in a fresh start. */
function rightSide(our: History, ourChange: Change, their: History, theirChange: Change) {
  const isNewToThem = ourChange !== undefined && !hasSeen(their.seen, ourChange);
  const isNewToUs = theirChange !== undefined && !hasSeen(our.seen, theirChange);
  if (isNewToThem && isNewToUs) {
    // Another client's last word takes the place of its earlier ones.
    return isByOtherClient(ourChange) && isByOtherClient(theirChange) ? 'theirs' : 'both';
  }
  return isNewToUs || (ourChange !== undefined && !isNewToThem) ? 'theirs' : 'ours';
}

/** The values of a part in the merged tree, or none where nothing differs. By which change each item came is added to `cameBy`. */
function mergePart(part: Part, ours: RootState, theirs: RootState, cameBy: History['cameBy']): readonly unknown[] {
  const [our, their] = [historyOf(ours), historyOf(theirs)];
  const [ourItems, theirItems] = [itemsOf(ours, part), itemsOf(theirs, part)];
  // What another client has spoilt counts only where the other side has nothing.
  if (!ourItems || !theirItems)
    return valuesOf((ourItems ? ourItems.size > 0 : !theirItems?.size) ? ours : theirs, part);
  const merged = new Map<string, unknown>();
  const sides = new Set<string>();

  const onlyTheirs = [...theirItems.keys()].filter((name) => !ourItems.has(name));
  for (const name of [...onlyTheirs, ...ourItems.keys()]) {
    const [mine, other] = [ourItems.get(name), theirItems.get(name)];
    const ourChange = mine && our.cameBy[mine.look];
    const theirChange = other && their.cameBy[other.look];
    const side = rightSide(our, ourChange, their, theirChange);
    const isAlike = mine?.look === other?.look;
    if (!isAlike) sides.add(side);
    if (side === 'both' && !isAlike) {
      const item = part.both(mine!.item, other!.item);
      merged.set(name, item);
      // What stays as one side had it keeps that change. Without one it is signed anew.
      const look = lookOf(part, name, item);
      const change = { [mine!.look]: ourChange, [other!.look]: theirChange }[look];
      if (change) cameBy[look] = change;
      continue;
    }
    const [kept, change] = side === 'theirs' ? [other, theirChange] : [mine, ourChange];
    if (kept) merged.set(name, kept.item);
    if (kept && change) cameBy[kept.look] = change;
  }

  const [side] = sides;
  if (!side) return [];
  if (sides.size < 2 && side !== 'both') return valuesOf(side === 'theirs' ? theirs : ours, part);
  return part.valuesWith(merged, valuesOf(ours, part));
}

/** Makes one of two signed trees. */
function merge(ours: RootState, theirs: RootState): RootState {
  const [our, their] = [historyOf(ours).seen, historyOf(theirs).seen];
  const cameBy: History['cameBy'] = {};
  let merged = ours;
  for (const part of parts) {
    for (const [at, value] of mergePart(part, ours, theirs, cameBy).entries())
      merged = changeAt(merged, part.places[at] as never, () => value as never);
  }
  const authors = Object.keys({ ...our, ...their });
  const seen = Object.fromEntries(authors.map((one) => [one, Math.max(countIn(our, one), countIn(their, one))]));
  return withHistory(merged, { seen, cameBy, isAhead: true });
}

/** Short, as it stands beside every item. */
const newName = () => newKey().slice(-6);

/** Signs in the name of this phone. */
export function signed(tree: RootState): RootState {
  const { author } = historyOf(tree);
  return author ? sign(tree, author) : signed(withHistory(tree, { author: newName() }));
}

/** Merges two trees that this phone kept. With no backup in sight each is signed with a new name. */
export const mergeKept = (ours: RootState, theirs: RootState): RootState =>
  merge(sign(ours, newName()), sign(theirs, newName()));

/** Whether the backup has seen less than we have. */
export const hasGrown = (tree: RootState): boolean => historyOf(tree).isAhead || !isRecorded(tree, historyOf(tree));

/**
 * Merges the backup that was just read. Only then may the phone sign under its old name: it may have lost its last save, and
 * a count that is used twice would pass for seen.
 */
export function mergeBackup(tree: RootState, received: RootState): RootState {
  const { author, seen } = historyOf(tree);
  const backup = signForOtherClient(shareEqual(received, tree), seen);
  const hasLostSave = countIn(historyOf(backup).seen, author) > countIn(seen, author);
  const ours = signed(hasLostSave ? withHistory(tree, { author: '' }) : tree);
  const merged = signed(merge(ours, backup));
  // Without news it is the same tree, which need not be stored again.
  return shareEqual(withHistory(merged, { isAhead: !isRecorded(merged, historyOf(backup)) }), tree);
}

/** What a page knew of all changes when it copied a list out of the tree. A draft only keeps what was `seen`. */
export type Known = Pick<History, 'seen'> & Partial<Pick<History, 'cameBy'>>;

/**
 * An open page is another phone: what has come into the tree since it took its copy, its save does not take out. Only what
 * this phone itself has changed meanwhile counts as seen. After a sign-in the tree may hold less than the page once saw, and
 * what it never held must not pass for taken out either.
 */
export function mergePage(before: RootState, saved: RootState, page: Known): RootState {
  const tree = signed(before);
  const { author, seen, cameBy } = historyOf(tree);
  const known = Object.entries(seen).map(
    ([one, count]) => [one, one === author ? count : Math.min(count, countIn(page.seen, one))] as const,
  );
  if (known.every(([one, count]) => count === seen[one])) return saved;
  const history = { author, seen: Object.fromEntries(known), cameBy: { ...cameBy, ...page.cameBy } };
  return merge(sign(withHistory(saved, history), author), tree);
}
