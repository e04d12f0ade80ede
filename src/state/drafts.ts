/** An answer in progress that several screens share before it is worth a place in the tree. */
export interface Draft<T> {
  get(): T;
  set(value: T): void;
  clear(): void;
}

const drafts = new Set<Draft<unknown>>();

/** The only place for such answers: what is held here never outlives the person's own tree. */
export function createDraft<T>(empty: () => T): Draft<T> {
  let value = empty();
  const draft: Draft<T> = {
    get: () => value,
    set: (next) => {
      value = next;
    },
    clear: () => {
      value = empty();
    },
  };
  drafts.add(draft);
  return draft;
}

export function emptyDrafts(): void {
  drafts.forEach((draft) => draft.clear());
}
