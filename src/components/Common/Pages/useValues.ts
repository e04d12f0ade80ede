import { useCallback, useEffectEvent, useLayoutEffect, useState } from 'react';
import { knownNow, storeCopy, type Draft, type Known } from '@/state';
import type { Values } from './page';
import { isSame, sameFields } from './useLeaving';

interface Beginning<V> {
  first?: V;
  draft?: Draft<Partial<V>>;
  edits?: true;
}

/** What a draft keeps: the fields that it names, and all, in a copy, once a page that `edits` is changed. */
export type Kept<V> = Partial<V> & { copy?: { values: V; stored: V } & Known };

/**
 * What was typed and picked on a page. One that `edits` shows what is stored, also after each save and when another phone
 * brings something. Once it is changed it stays as it is, over a restart, too: what it does not know of then joins it when
 * it is saved with `store`. The fields that its draft names are only typed so far, and neither hold that up nor end with it.
 */
export const useValues = <V extends Values>({ first, draft, edits }: Beginning<V>) => {
  const kept = () => ({ ...draft?.get() }) as Kept<V>;
  const [{ stored, values, known, isSaved }, setState] = useState(() => {
    const { copy, ...typed } = kept();
    return {
      /** What was stored when the page took it over. */
      stored: copy ? copy.stored : first,
      values: { ...first, ...copy?.values, ...typed } as V,
      known: copy ?? knownNow(),
      isSaved: false,
    };
  });
  const { copy: _, ...named } = kept();
  const typed = sameFields(named as Partial<V>, values);
  const isAs = (one?: V) => isSame({ ...one, ...typed }, values);
  const hasNews = () => !isSame(stored, first);
  if (edits && (isSaved || (hasNews() && (isAs(stored) || isAs(first))))) {
    setState({ stored: first, values: { ...first, ...typed } as V, known: knownNow(), isSaved: false });
  }

  const keep = useEffectEvent(() => {
    const copy = { values, stored, seen: known.seen };
    draft?.set({ ...typed, ...(edits && !isAs(first) && { copy }) } as Partial<V>);
  });
  // Before the next key can be pressed: the question before leaving goes by the draft.
  useLayoutEffect(() => keep(), [draft, values]);

  return {
    values,
    setValues: useCallback(
      (change: (before: V) => V) => setState((before) => ({ ...before, values: change(before.values) })),
      [],
    ),
    store: <Result>(save: () => Result): Result => (edits && hasNews() ? storeCopy(known, save) : save()),
    beginAnew: useCallback(() => setState((before) => ({ ...before, isSaved: true })), []),
  };
};
