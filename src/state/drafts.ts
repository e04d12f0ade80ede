import { createWatchers } from '@/platform/watchers';

import { isRecord, layOver } from './layOver';

/** An answer in progress that several screens share before it is worth a place in the tree. */
export interface Draft<T> {
  get(): T;
  set(value: T): void;
  clear(): void;
}

/** By writer and name. It is replaced, never changed, so that who stores it sees when there is something new. */
export type KeptDrafts = Readonly<Record<string, Readonly<Record<string, unknown>>>>;

let kept: KeptDrafts = {};
let writer = '';
const drafts = new Set<() => void>();
const { watch, tell } = createWatchers();

export const keptDrafts = (): KeptDrafts => kept;
export const watchDrafts = watch;

/** What an earlier run of the app has stored. `passDrafts` hands it out. */
export function takeDrafts(stored: unknown): void {
  kept = isRecord(stored) ? (stored as KeptDrafts) : {};
}

/** From now on every draft is this person's, and holds what they left in it. */
export function passDrafts(owner: string): void {
  writer = owner;
  for (const takeUp of drafts) takeUp();
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

function keep(name: string, value: unknown): void {
  const { [name]: before, ...others } = kept[writer] ?? {};
  if (isSame(before, value)) return;
  kept = { ...kept, [writer]: value === undefined ? others : { ...others, [name]: value } };
  tell();
}

/**
 * The only place for such answers: nobody but their writer ever sees them. Under a name they also outlive the app, on
 * this phone alone. The name stays as it is; only who gives a nested value another shape needs a new one, because
 * no more than the kinds of the outermost values are checked. So none of those is undefined while it is empty.
 */
export function createDraft<T>(empty: () => T, name?: string): Draft<T> {
  let value: T;
  const takeUp = () => {
    const stored = name && kept[writer]?.[name];
    value = stored ? layOver(empty(), stored) : empty();
  };
  const set = (next: T) => {
    value = next;
    if (name) keep(name, isSame(next, empty()) ? undefined : next);
  };
  takeUp();
  drafts.add(takeUp);
  return { get: () => value, set, clear: () => set(empty()) };
}
