import { nextTurn } from '@/platform/typing';

import { isRecord } from '../layOver';
import { initialState, listedParts, type RootState } from '../tree';
import { fingerprint } from './fingerprint';
import { whole, type Items, type Part } from './parts';

const valueAt = (tree: RootState, place: string): unknown =>
  place.split('.').reduce<unknown>((branch, key) => (isRecord(branch) ? branch[key] : undefined), tree);

export const valuesOf = (tree: RootState, { places }: Part) => places.map((place) => valueAt(tree, place));

const listedPlaces = listedParts.flatMap(({ places }) => places);

function unlisted(place: string, start: unknown): Part[] {
  if (listedPlaces.includes(place)) return [];
  if (!isRecord(start) || !listedPlaces.some((listed) => listed.startsWith(`${place}.`))) return [whole(place)];
  return Object.entries(start).flatMap(([key, value]) => unlisted(`${place}.${key}`, value));
}

/** Between them they cover the tree. */
export const parts = [...listedParts, ...Object.entries(initialState).flatMap(([key, slice]) => unlisted(key, slice))];

/** What has not changed is the same object, and to go through years of notes again takes a phone longer than many frames. */
const known = new WeakMap<object, { part: Part; name: string; look: string }>();

/** Differs from that of any other item, and from its own once the item is changed. */
export function lookOf(part: Part, name: string, item: unknown): string {
  const before = known.get(item as object);
  if (before?.part === part && before.name === name) return before.look;
  const look = fingerprint([part.places[0], name, part.essence ? part.essence(item) : item]);
  if (typeof item === 'object' && item !== null) known.set(item, { part, name, look });
  return look;
}

/** None where another client has stored what can't be taken apart: the backup must go on. */
function takeApart(tree: RootState, part: Part): Items | undefined {
  try {
    return part.itemsIn(valuesOf(tree, part));
  } catch {
    return undefined;
  }
}

/** Half a frame. */
const SHARE_MS = 8;

/** After a start no look is known, and to find those of years of notes takes long. This does it a little at a time. */
export async function lookAhead(tree: RootState): Promise<void> {
  let since = Date.now();
  for (const part of parts) {
    for (const [name, item] of takeApart(tree, part) ?? []) {
      lookOf(part, name, item);
      if (Date.now() - since < SHARE_MS) continue;
      await nextTurn();
      since = Date.now();
    }
  }
}

type Looks = ReadonlyMap<string, { item: unknown; look: string }>;

const looksInSlices = new WeakMap<object, Map<Part, Looks | undefined>>();

/** The items of a part, each with its look. */
export function itemsOf(tree: RootState, part: Part): Looks | undefined {
  const slice = valueAt(tree, part.places[0]!.split('.')[0]!) as object;
  const looks = looksInSlices.get(slice) ?? new Map<Part, Looks | undefined>();
  looksInSlices.set(slice, looks);
  if (!looks.has(part)) {
    const items = takeApart(tree, part);
    const withLooks =
      items && [...items].map(([name, item]) => [name, { item, look: lookOf(part, name, item) }] as const);
    looks.set(part, withLooks && new Map(withLooks));
  }
  return looks.get(part);
}
