import { use, useCallback, useState } from 'react';
import { InputsContext } from '@/navigation/useScene';

/**
 * The step in sight, and how often the scene was handed inputs since it opened. Each time it shows `start` again, also
 * when they are the same as before: the person may have walked on since. A mere return leaves it where it was.
 */
export const useStep = <Id extends string>(start: Id): { step: Id; visit: number; show: (step: Id) => void } => {
  const inputs = use(InputsContext);
  const [held, hold] = useState({ step: start, visit: 0, inputs });
  const show = useCallback((step: Id) => hold((before) => ({ ...before, step })), []);
  const now = held.inputs === inputs ? held : { step: start, visit: held.visit + 1, inputs };
  if (now !== held) hold(now);
  return { step: now.step, visit: now.visit, show };
};
