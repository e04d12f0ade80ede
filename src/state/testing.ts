import type { TextStorage } from '@/platform/storage.types';

import type { Dispatch, Slice } from './slice';

/** The phone's storage for tests. `fail` makes the next calls of that kind fail. */
export function memoryStorage(stored: Record<string, string> = {}) {
  const texts = new Map(Object.entries(stored));
  const failing = { get: 0, set: 0, remove: 0 };

  const answer = async <T>(kind: keyof typeof failing, give: () => T): Promise<T> => {
    await new Promise((resolve) => setTimeout(resolve, 1));
    if (failing[kind] > 0) {
      failing[kind] -= 1;
      throw new Error(`No ${kind}`);
    }
    return give();
  };

  return {
    get: (key) => answer('get', () => texts.get(key) ?? null),
    set: (key, value) => answer('set', () => void texts.set(key, value)),
    remove: (key) => answer('remove', () => void texts.delete(key)),
    fail: (kind: keyof typeof failing, times: number) => {
      failing[kind] = times;
    },
  } satisfies TextStorage & { fail: unknown };
}

/** A slice after some steps, from its start or from the state given. */
export function after<S>(
  { initialState, reducer }: Pick<Slice<S>, 'initialState' | 'reducer'>,
  ...steps: ((dispatch: Dispatch) => void)[]
): S {
  let slice = initialState;
  for (const step of steps) step((action) => (slice = reducer(slice, action)));
  return slice;
}
