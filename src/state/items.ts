import type { Items } from './application';
import { onceForEach, shortly } from './fingerprint';
import type { Join, Meeting } from './joins';
import { nameOf, parts, valueAt } from './marks';
import type { RootState } from './tree';

const lists = parts.flatMap((part) => {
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
  return [{ name: nameOf(part), itemsIn }];
});

/** The items in all lists of a tree that can lose some. Most lists are empty. */
export const itemsOf = (tree: RootState): Items =>
  Object.fromEntries(
    lists
      .map(({ name, itemsIn }) => [name, itemsIn(valueAt(tree, name))] as const)
      .filter(([, items]) => items.length > 0),
  );

/** Whether the part held an item in one of those trees. */
export const heldBefore =
  (part: Join, ...trees: Items[]): Meeting['wasShared'] =>
  (item) =>
    trees.some((items) => items[nameOf(part)]?.includes(shortly(item)));
