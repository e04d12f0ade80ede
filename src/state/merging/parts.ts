import { isRecord } from '../layOver';

/** What two phones may change side by side, by its name within a part. */
export type Items<Item = unknown> = ReadonlyMap<string, Item>;

/** Some places of a slice, and how they are taken apart into items and put together again. */
export interface Part<Place extends string = string> {
  places: readonly Place[];
  itemsIn(values: readonly unknown[]): Items;
  /** The values that hold these items. What is no item comes from ours. */
  valuesWith(items: Items, ours: readonly unknown[]): readonly unknown[];
  /** Makes one of two items that were each changed without sight of the other. */
  both(ours: unknown, theirs: unknown): unknown;
  /** What of an item counts when asking whether it has changed. Without it, all. */
  essence?(item: unknown): unknown;
}

/** These places only make sense together, and are one item. A slice need not list a place that is one by itself. */
export const whole = <const Place extends string>(...places: Place[]): Part<Place> => ({
  places,
  itemsIn: (values) => new Map([['', values]]),
  valuesWith: (items) => items.get('') as unknown[],
  both: (ours) => ours,
});

/** Says something of this phone and who holds it, so no backup has a say. */
export const thisPhoneOnly = <const Place extends string>(...places: Place[]): Part<Place> => ({
  ...whole(...places),
  essence: () => null,
});

export interface Taking<Value, Item> {
  apart(value: Value): Items<Item>;
  together(items: Items<Item>, ours: Value): Value;
  both?(ours: Item, theirs: Item): Item;
  essence?(item: Item): unknown;
}

/** A place with several items, which the slice takes apart in a way of its own. */
export const itemsAt = <const Place extends string, Value, Item>(
  place: Place,
  { apart, together, both = (ours) => ours, essence }: Taking<Value, Item>,
): Part<Place> => ({
  places: [place],
  itemsIn: ([value]) => apart(value as Value),
  valuesWith: (items, [ours]) => [together(items as Items<Item>, ours as Value)],
  both: both as Part['both'],
  ...(essence && { essence: essence as Part['essence'] }),
});

/** Items by their names. Twins are told apart by count. */
export function named<Item>(items: Iterable<Item>, nameOf: (item: Item) => string): Map<string, Item> {
  const found = new Map<string, Item>();
  for (const item of items) {
    let name = nameOf(item);
    while (found.has(name)) name += '+';
    found.set(name, item);
  }
  return found;
}

/** The items of several lists. The same words may stand in two of them. */
export const listed = (lists: readonly (readonly string[])[]): Items<string> =>
  new Map(lists.flatMap((list, at) => list.map((item) => [`${at} ${item}`, item])));

export const listIn = (items: Items<string>, at: number): string[] =>
  [...items].flatMap(([name, item]) => (name.startsWith(`${at} `) ? [item] : []));

/** Two texts for one field stand in it one after the other, for the person to sort out. */
export function bothTexts(ours: string, theirs: string): string {
  if (theirs.includes(ours.trim())) return theirs;
  const missing = theirs.split(';').filter((text) => !ours.includes(text.trim()));
  return missing.length === 0 ? ours : [ours, ...missing].map((text) => text.trim()).join('; ');
}

type Leaves = [path: string, leaf: unknown][];

const leavesOf = (value: unknown, path = ''): Leaves =>
  isRecord(value)
    ? Object.entries(value).flatMap(([key, below]) => leavesOf(below, `${path}\n${key}`))
    : [[path, value]];

function withLeaf(branch: unknown, [key, ...rest]: string[], leaf: unknown): unknown {
  if (key === undefined) return leaf;
  const { [key]: below, ...others } = isRecord(branch) ? branch : {};
  const changed = withLeaf(below, rest, leaf);
  return changed === undefined ? others : { ...others, [key]: changed };
}

/** Records within records, in which each answer is an item. Of two texts neither is lost. */
export const eachAnswer = <const Place extends string>(place: Place): Part<Place> =>
  itemsAt<Place, unknown, unknown>(place, {
    apart: (value) => new Map(value === undefined ? [] : leavesOf(value)),
    together: (items, ours) =>
      [...new Set([...leavesOf(ours).map(([path]) => path), ...items.keys()])].reduce(
        (value, path) => withLeaf(value, path.split('\n').slice(1), items.get(path)),
        ours,
      ),
    both: (ours, theirs) => (typeof ours === 'string' && typeof theirs === 'string' ? bothTexts(ours, theirs) : ours),
  });
