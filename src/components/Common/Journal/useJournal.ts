import { useMemo } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { RootState, SelfHelpLevel } from '@/state';
import type { SelfHelpModule } from '../SelfHelp/module';
import { asDeleted, asStored, dateText, entriesOf, keyNow, newEntries, type Entry, type Journal } from './entries';

type Texts = readonly string[];

/** The dated entries of one level of a module, and all that can be done to them. */
export const useJournal = ({ state, creators }: SelfHelpModule, level: SelfHelpLevel) => {
  const store = useStore<RootState>();
  const journalIn = (tree: RootState): Journal => tree[state][level].responses;
  const drawn = useSelector(journalIn);
  const entries = useMemo(() => entriesOf(drawn), [drawn]);

  // Keys come from the store itself: the screen's view of it is one drawing behind after every change.
  const current = () => journalIn(store.getState());
  const lay = (change: Journal) => creators.setResponse(level, change)(store.dispatch);

  const addAll = (written: readonly Texts[], moment?: Date): Entry[] => {
    const added = newEntries(current(), written, dateText(moment));
    lay(asStored(added));
    return added;
  };

  return {
    /** Oldest first, and none that was deleted. */
    entries,
    /** How many were ever written. */
    size: Object.keys(drawn).length,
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
