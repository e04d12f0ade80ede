import type { History } from '../application';
import { changeAt } from '../slice';
import { initialState, type RootState } from '../tree';
import { fingerprint } from './fingerprint';
import { itemsOf, parts } from './items';

export const historyOf = (tree: RootState): History => tree.currentApplicationState.history;

export const withHistory = (tree: RootState, change: Partial<History>): RootState =>
  changeAt(tree, 'currentApplicationState.history', (history) => ({ ...history, ...change }));

type Seen = History['seen'];

export const countIn = (seen: Seen, author: string): number => seen[author] ?? 0;

export function hasSeen(seen: Seen, change: string): boolean {
  const [author, count] = change.split('.');
  return countIn(seen, author!) >= Number(count);
}

/** The looks of all items that are not as in a fresh start. */
const looksOf = (tree: RootState): string[] =>
  parts.flatMap((part) => {
    const fresh = itemsOf(initialState, part);
    return [...(itemsOf(tree, part) ?? [])].flatMap(([name, { look }]) =>
      fresh?.get(name)?.look === look ? [] : [look],
    );
  });

/** Whether a tree looks as these records say. */
export const isRecorded = (tree: RootState, { cameBy }: History, looks = looksOf(tree)): boolean =>
  looks.length === Object.keys(cameBy).length && looks.every((look) => look in cameBy);

/** Puts all that was changed since the last time under one change of this author. */
export function sign(tree: RootState, author: string): RootState {
  const looks = looksOf(tree);
  if (isRecorded(tree, historyOf(tree), looks)) return tree;
  const { seen, cameBy } = historyOf(tree);
  const count = countIn(seen, author) + 1;
  return withHistory(tree, {
    isAhead: true,
    seen: { ...seen, [author]: count },
    cameBy: Object.fromEntries(looks.map((look) => [look, cameBy[look] ?? `${author}.${count}`])),
  });
}

export const isByOtherClient = (change: string): boolean => change.startsWith('*');

/**
 * Another client takes a whole tree over, never reads again, and hands our records back with other contents. Each item that
 * it has changed counts as an author of its own, named by its look, so that it is no news in the next upload. The count is
 * odd while the item is there, and even once the client has taken it out, which only shows where the records say what it
 * took over.
 */
export function signForOtherClient(backup: RootState, known: Seen): RootState {
  const { author, seen, cameBy } = historyOf(backup);
  const looks = looksOf(backup);
  const client = `*${fingerprint([author, seen]).slice(0, 4)}-`;
  const counts: Seen = {};
  for (const [one, count] of Object.entries(known)) {
    if (author && one.startsWith(client)) counts[one] = count + (count % 2);
  }
  for (const look of looks) {
    const count = countIn(known, client + look);
    if (!(look in cameBy)) counts[client + look] = count + 1 - (count % 2);
  }
  return withHistory(backup, {
    seen: { ...seen, ...counts },
    cameBy: Object.fromEntries(
      looks.map((look) => [look, cameBy[look] ?? `${client}${look}.${counts[client + look]}`]),
    ),
  });
}
