import { useMemo } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { RootState } from '@/state';
import type { JournalLevel, ModuleName, SelfHelpModule } from '../SelfHelp/module';
import { changesTo } from './changes';
import { entriesOf, type Journal } from './entries';

/** The dated entries of one level of a module, with `add`, `addAll`, `rewrite` and `remove`. */
export const useJournal = <Name extends ModuleName>(
  { state, creators }: SelfHelpModule<Name>,
  level: JournalLevel<Name>,
) => {
  const store = useStore<RootState>();
  const journalIn = (tree: RootState): Journal => tree[state][level].responses;
  const drawn = useSelector(journalIn);
  const entries = useMemo(() => entriesOf(drawn), [drawn]);
  return {
    /** Oldest first, and none that was deleted. */
    entries,
    /** How many were ever written. */
    size: Object.keys(drawn).length,
    ...changesTo(
      () => journalIn(store.getState()),
      (change) => creators.setResponse(level, change)(store.dispatch),
    ),
  };
};
