import { useCallback, useLayoutEffect, useRef } from 'react';

/** One function for good that does what the newest does, so that the rows it is handed to need not be drawn again. */
export const useSteady = <Given extends unknown[]>(act: (...given: Given) => void): ((...given: Given) => void) => {
  const newest = useRef(act);
  useLayoutEffect(() => {
    newest.current = act;
  });
  return useCallback((...given: Given) => newest.current(...given), []);
};
