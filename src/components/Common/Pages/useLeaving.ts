import { useCallback, useLayoutEffect, useState } from 'react';
import type { Loss } from '@/navigation/back';
import type { PlainScene } from '@/navigation/sceneInputs';
import { useLeaveGuard } from '@/navigation/useScene';
import type { Draft } from '@/state';
import type { Values } from './page';

export interface Leaving {
  /** Asks before the back key closes a page with something to lose, and leads there after a yes. */
  leavesTo?: { popTo: PlainScene };
  /** Nothing remembers how far somebody came: whoever leaves halfway has to begin again. */
  restarts?: boolean;
}

interface Halfway {
  step: string;
  start: string;
  first: Values;
  values: Values;
  draft?: Draft<Values>;
}

export const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

export const sameFields = <V extends Values>(kept: Partial<V>, values: V) =>
  Object.fromEntries(Object.keys(kept).map((name) => [name, values[name]])) as Partial<V>;

/**
 * Keeps the leave question in step with the page: it stands only while its answer makes a difference. Gives `saved`,
 * which tells it that the page's words are in the tree.
 */
export const useLeaving = ({ leavesTo, restarts }: Leaving, { step, start, first, values, draft }: Halfway) => {
  /** The draft as this visit found it, or as the last save since then left it. A yes leads back to that. */
  const [safe, setSafe] = useState<Values>(() => draft?.get() ?? first);
  const [loss, setLoss] = useState<Loss>();
  useLayoutEffect(() => {
    if (!leavesTo) return;
    // What was saved is out of the draft, while the page may still show it.
    const written = draft?.get() ?? values;
    const hasWritten = !isSame(written, safe) && !isSame(written, sameFields(written, first));
    if (restarts && (step !== start || hasWritten)) setLoss('way');
    else setLoss(draft && hasWritten ? 'typed' : undefined);
  }, [leavesTo, restarts, step, start, first, values, draft, safe]);
  const forget = useCallback(() => draft?.set(safe), [draft, safe]);
  useLeaveGuard(leavesTo?.popTo, loss, forget);

  return useCallback(
    (unsaved: Values = {}) => {
      draft?.clear();
      draft?.set({ ...draft.get(), ...unsaved });
      if (draft) setSafe(draft.get());
    },
    [draft],
  );
};
