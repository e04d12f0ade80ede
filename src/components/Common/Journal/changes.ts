import { asDeleted, asStored, dateText, keyNow, newEntries, type Entry, type Journal } from './entries';

type Texts = readonly string[];

/** All that can be done to a journal. Each change reads it afresh: a screen's view is one drawing behind. */
export const changesTo = (current: () => Journal, lay: (change: Journal) => void) => {
  const addAll = (written: readonly Texts[], moment?: Date): Entry[] => {
    const added = newEntries(current(), written, dateText(moment));
    lay(asStored(added));
    return added;
  };

  return {
    addAll,
    /** Dated now, unless another moment is given. */
    add: (texts: Texts, moment?: Date): Entry => addAll([texts], moment)[0]!,
    /** Gives the entry these texts; its place and its date stay. */
    rewrite: (entry: Entry, texts: Texts): Entry => {
      const rewritten = { ...entry, key: keyNow(current(), entry), texts };
      lay(asStored([rewritten]));
      return rewritten;
    },
    remove: (entry: Entry): void => lay(asDeleted({ ...entry, key: keyNow(current(), entry) })),
  };
};
