import type { Items, Lineage } from './application';
import { onceForEach, shortly } from './fingerprint';
import type { Join, Meeting } from './joins';
import { nameOf, parts, valueAt } from './marks';
import { knows, type Past } from './past';
import type { RootState } from './tree';

const lists = new Map(
  parts.flatMap((part) => {
    const { items } = part;
    if (!items) return [];
    const itemsIn = onceForEach((list): readonly string[] => {
      try {
        return list ? items(list as never).map(shortly) : [];
      } catch {
        // Another client may have stored anything there, and the backup must go on.
        return [];
      }
    });
    return [[nameOf(part), itemsIn]];
  }),
);

/** What stands in a list, each item with the change by which it came. That of an old one may be forgotten by now. */
export function itemsIn(tree: RootState, part: Join, past: Past, known: Items[string] = {}): Items[string] {
  const items = lists.get(nameOf(part))?.(valueAt(tree, nameOf(part))) ?? [];
  const cameBy = (item: string) => {
    const change = known[item];
    return change === undefined ? past[0] : knows(past, [change]) ? change : past.at(-1);
  };
  return Object.fromEntries(items.map((item) => [item, cameBy(item) ?? '']));
}

/** The same for all lists of a tree. Most are empty. */
export const itemsOf = (tree: RootState, past: Lineage['past'], known: Items = {}): Items =>
  Object.fromEntries(
    parts
      .map((part) => [nameOf(part), itemsIn(tree, part, past[nameOf(part)] ?? [], known[nameOf(part)])] as const)
      .filter(([, items]) => Object.keys(items).length > 0),
  );

/** Whether all of these lists held an item. */
export const heldBefore =
  (...held: (Items[string] | undefined)[]): Meeting['wasShared'] =>
  (item) =>
    held.every((items) => items && shortly(item) in items);
