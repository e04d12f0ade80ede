import { useCallback, useEffectEvent, useLayoutEffect, useState } from 'react';
import { knownNow, storeCopy, type Draft, type Known } from '@/state';
import type { Values } from './page';
import { isSame, sameFields } from './useLeaving';

interface Beginning<V> {
  first?: V;
  draft?: Draft<Partial<V>>;
  edits?: true;
}

/**
 * What was typed and picked on a page. One that `edits` begins anew with what is stored after each save, and whenever
 * another phone brings something while nothing is changed here. Changed, it stays as it is, over a restart, too: what it
 * did not know of then joins it when it is saved with `store`.
 */
export const useValues = <V extends Values>({ first, draft, edits }: Beginning<V>) => {
  const begin = () => {
    const { seen, ...kept } = { ...draft?.get() } as Partial<V> & Partial<Known>;
    return { stored: first, values: { ...first, ...kept } as V, known: seen ? { seen } : knownNow(), isSaved: false };
  };
  const [{ stored, values, known, isSaved }, setCopy] = useState(begin);
  const hasNews = () => !isSame(stored, first) && [stored, first].some((one) => isSame(one, values));
  if (edits && (isSaved || hasNews())) setCopy(begin());

  const keep = useEffectEvent(() => {
    if (!edits) draft?.set(sameFields(draft.get(), values));
    else draft?.set(isSame(values, first) ? {} : { ...values, seen: known.seen });
  });
  // Before the next key can be pressed: the question before leaving goes by the draft.
  useLayoutEffect(() => keep(), [draft, values]);

  return {
    values,
    setValues: useCallback(
      (change: (before: V) => V) => setCopy((copy) => ({ ...copy, values: change(copy.values) })),
      [],
    ),
    store: <Result>(save: () => Result): Result => (edits ? storeCopy(known, save) : save()),
    beginAnew: useCallback(() => setCopy((copy) => ({ ...copy, isSaved: true })), []),
  };
};
