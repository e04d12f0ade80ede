import { application } from './application';
import { behaviouralActivation } from './behaviouralActivation';
import { calmingSoothing } from './calmingSoothing';
import { isRecord, layOver } from './layOver';
import { managingAnger } from './managingAnger';
import { managingAnxiety } from './managingAnxiety';
import { managingWorry } from './managingWorry';
import { negativeThoughts } from './negativeThoughts';
import { selfCriticality } from './selfCriticality';
import { user } from './user';

/** Every slice under the key that the stored tree gives it. */
export const slices = {
  currentApplicationState: application,
  currentUserState: user,
  selfCriticalityState: selfCriticality,
  managingWorryState: managingWorry,
  negativeThoughtsState: negativeThoughts,
  calmingSoothingState: calmingSoothing,
  managingAngerState: managingAnger,
  behaviouralActivationState: behaviouralActivation,
  managingAnxietyState: managingAnxiety,
};

type Slices = typeof slices;
export type RootState = { [K in keyof Slices]: Slices[K]['initialState'] };

const entries = Object.entries(slices);

export const reducers = Object.fromEntries(entries.map(([key, slice]) => [key, slice.reducer])) as unknown as {
  [K in keyof Slices]: Slices[K]['reducer'];
};

/** The tree of a fresh start: what a new person gets, and what a sign-out leaves behind. */
export const initialState = Object.fromEntries(
  entries.map(([key, slice]) => [key, slice.initialState]),
) as RootState;

export const syncedTypes: ReadonlySet<string> = new Set(entries.flatMap(([, slice]) => slice.syncedTypes));

/** A tree that comes from outside, made safe to use; nothing when it is no tree at all. */
export function treeFrom(stored: unknown): RootState | undefined {
  if (!isRecord(stored)) return undefined;
  return Object.fromEntries(
    Object.entries(initialState).map(([key, slice]) => [key, layOver<unknown>(slice, stored[key])]),
  ) as RootState;
}
