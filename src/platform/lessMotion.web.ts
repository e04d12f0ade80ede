import { useSyncExternalStore } from 'react';

const wish = window.matchMedia('(prefers-reduced-motion: reduce)');

const watch = (changed: () => void) => {
  wish.addEventListener('change', changed);
  return () => wish.removeEventListener('change', changed);
};

/** Whether the person asked the browser for less motion. */
export const useLessMotion = (): boolean => useSyncExternalStore(watch, () => wish.matches);
