import { storage } from '@/platform/storage';
import { createWatchers } from '@/platform/watchers';

import { isRecord, layOver, parseJson } from './layOver';

/** An answer in progress that several screens share before it is worth a place in the tree. */
export interface Draft<T> {
  get(): T;
  set(value: T): void;
  clear(): void;
}

/** By name. It is replaced, never changed, so that who stores it sees when there is something new. */
export type KeptDrafts = Readonly<Record<string, unknown>>;
type ByWriter = Readonly<Record<string, KeptDrafts>>;

/** Whoever is signed in has theirs beside their tree. Those of everybody else wait here, where no tree is. */
const WAITING_KEY = 'draftsOfOthers';

const none: KeptDrafts = {};
let kept: ByWriter = {};
let waiting: ByWriter | undefined;
let writer = '';
const drafts = new Set<() => void>();
const { watch, tell } = createWatchers();

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

export const keptDrafts = (): KeptDrafts => kept[writer] ?? none;
export const watchDrafts = watch;

async function findWaiting(): Promise<ByWriter> {
  if (waiting) return waiting;
  const stored = parseJson(await storage.get(WAITING_KEY));
  waiting = isRecord(stored) ? (stored as ByWriter) : {};
  kept = { ...waiting, ...kept };
  return waiting;
}

/** What an earlier run of the app has stored with its tree. `passDrafts` hands it out. */
export async function takeDrafts(stored: unknown): Promise<void> {
  kept = { ...kept, ...(isRecord(stored) && (stored as ByWriter)) };
  await findWaiting().catch(() => undefined);
}

/**
 * Comes before each writing of the tree, which takes the place of what the last person left. Whoever is back stays in
 * the list as they were: until theirs lie beside their tree, this is the only backup.
 */
export async function keepWaiting(): Promise<void> {
  const before = await findWaiting();
  const changed = Object.entries(kept).filter(
    ([name, theirs]) => name !== writer && !isSame(theirs, before[name] ?? none),
  );
  if (changed.length === 0) return;
  const now = { ...before, ...Object.fromEntries(changed) };
  await storage.set(WAITING_KEY, JSON.stringify(now));
  waiting = now;
}

/** From now on every draft is this person's, and holds what they left in it. */
export function passDrafts(owner: string): void {
  writer = owner;
  for (const takeUp of drafts) takeUp();
}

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
