import { noteFailure } from '@/platform/debugLog';
import { storage } from '@/platform/storage';
import { createWatchers } from '@/platform/watchers';

import { isRecord, layOver, parseJson } from '../layOver';

/** An answer in progress that several screens share before it is worth a place in the tree. */
export interface Draft<T> {
  get(): T;
  set(value: T): void;
  clear(): void;
}

/** One person's, by name. It is replaced, never changed. */
type Kept = Readonly<Record<string, unknown>>;

/** Beside the tree and not in it, as the tree goes to the backend. A sign-out leaves them where they are. */
const keyOf = (writer: string) => `drafts.${writer}`;

const none: Kept = {};
let open = { writer: '', kept: none, stored: none };
const drafts = new Set<() => void>();
const { watch, tell } = createWatchers();
export const watchDrafts = watch;

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

async function find(writer: string): Promise<Kept> {
  const stored = writer && parseJson(await storage.get(keyOf(writer)));
  return isRecord(stored) ? stored : none;
}

async function save(folder: typeof open): Promise<void> {
  const { writer, kept } = folder;
  if (kept === folder.stored) return;
  await (isSame(kept, none) ? storage.remove(keyOf(writer)) : storage.set(keyOf(writer), JSON.stringify(kept)));
  folder.stored = kept;
}

/** Fails when the phone can't keep them. */
export const saveDrafts = (): Promise<void> => save(open);

export const isDrafted = (name: string): boolean => name in open.kept;

/** From now on every draft is this person's, and holds what they left in it. */
export async function passDrafts(writer: string): Promise<void> {
  const kept = await find(writer);
  // The last person may have written on in a tab that was left open.
  save(open).catch(noteFailure('Drafts were not written'));
  open = { writer, kept, stored: kept };
  for (const takeUp of drafts) takeUp();
}

function keep(name: string, value: unknown): void {
  const { [name]: before, ...others } = open.kept;
  if (isSame(before, value)) return;
  open.kept = value === undefined ? others : { ...others, [name]: value };
}

/**
 * The only place for such answers: nobody but their writer ever sees them. Under a name they also outlive the app, on
 * this phone alone. The name stays as it is; only who gives a nested value another shape needs a new one, because
 * no more than the kinds of the outermost values are checked. So none of those is undefined while it is empty.
 */
export function createDraft<T>(empty: () => T, name?: string): Draft<T> {
  let value: T;
  const takeUp = () => {
    const stored = name && open.kept[name];
    value = stored ? layOver(empty(), stored) : empty();
  };
  const set = (next: T) => {
    value = next;
    if (name) keep(name, isSame(next, empty()) ? undefined : next);
    tell();
  };
  takeUp();
  drafts.add(takeUp);
  return { get: () => value, set, clear: () => set(empty()) };
}
