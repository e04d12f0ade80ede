import { application } from './application';
import { behaviouralActivation } from './behaviouralActivation';
import { breakingBarriers } from './breakingBarriers';
import { calmingSoothing } from './calmingSoothing';
import { copingWithCrisis } from './copingWithCrisis';
import { helplines } from './helplines';
import { home } from './home';
import { isRecord, layOver } from './layOver';
import { letters } from './letters';
import { littleActs } from './littleActs';
import { managingAnger } from './managingAnger';
import { managingAnxiety } from './managingAnxiety';
import { managingWorry } from './managingWorry';
import type { Part } from './merging/parts';
import { negativeThoughts } from './negativeThoughts';
import { selfCriticality } from './selfCriticality';
import { selfDiscovery } from './selfDiscovery';
import { user } from './user';

/** Every slice under the key that the stored tree gives it. */
const slices = {
  currentApplicationState: application,
  currentUserState: user,
  currentHomeScreenState: home,
  selfDiscoveryState: selfDiscovery,
  breakingBarrierState: breakingBarriers,
  copingWithCrisisState: copingWithCrisis,
  selfCriticalityState: selfCriticality,
  managingWorryState: managingWorry,
  negativeThoughtsState: negativeThoughts,
  calmingSoothingState: calmingSoothing,
  managingAngerState: managingAnger,
  behaviouralActivationState: behaviouralActivation,
  managingAnxietyState: managingAnxiety,
  letterContentState: letters,
  helplineNumberContent: helplines,
  littleActsState: littleActs,
};

type Slices = typeof slices;

/**
 * What is marked "for other apps" is kept here but never read. Somebody may use another app with the same account: the
 * two share one backup, and the other one looks for it there.
 */
export type RootState = { [K in keyof Slices]: Slices[K]['initialState'] };

const entries = Object.entries(slices);

export const reducers = Object.fromEntries(entries.map(([key, slice]) => [key, slice.reducer])) as unknown as {
  [K in keyof Slices]: Slices[K]['reducer'];
};

/** The tree of a fresh start: what a new person gets, and what a sign-out leaves behind. */
export const initialState = Object.fromEntries(entries.map(([key, slice]) => [key, slice.initialState])) as RootState;

export const syncedTypes: ReadonlySet<string> = new Set(entries.flatMap(([, slice]) => slice.syncedTypes));

/** The parts that the slices list, with each place named from the root. */
export const listedParts: readonly Part[] = entries.flatMap(([key, { parts }]) =>
  parts.map((part) => ({ ...part, places: part.places.map((place) => `${key}.${place}`) })),
);

/** A tree that comes from outside, made safe to use; nothing when it is no tree at all. */
export function treeFrom(stored: unknown): RootState | undefined {
  if (!isRecord(stored)) return undefined;
  return Object.fromEntries(
    Object.entries(initialState).map(([key, slice]) => [key, layOver<unknown>(slice, stored[key])]),
  ) as RootState;
}
