import { use, useEffect } from 'react';
import { ShownContext } from '@/navigation/useScreenFrame';
import { offerSteps } from '@/platform/stepsOnShow';
import type { Values } from './page';

/** Lets the gallery walk the steps of the page in sight, also those that only a finished exercise leads to. */
export const useStepsOnShow = <Id extends string, V extends Values>(
  steps: Readonly<Record<Id, unknown>>,
  show: (id: Id) => void,
  change: (how: (before: V) => V) => void,
): void => {
  const isShown = use(ShownContext);
  const ids = JSON.stringify(Object.keys(steps));
  useEffect(() => {
    if (!isShown) return undefined;
    const filled = (values: V, text: string) =>
      Object.fromEntries(Object.entries(values).map(([name, value]) => [name, value === '' ? text : value])) as V;
    return offerSteps({
      ids: JSON.parse(ids) as string[],
      show: (id) => show(id as Id),
      fill: (text) => change((before) => filled(before, text)),
    });
  }, [isShown, ids, show, change]);
};
