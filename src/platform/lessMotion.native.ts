import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

const listeners = new Set<() => void>();
let isWished = false;

const learn = (wished: boolean) => {
  isWished = wished;
  for (const listener of listeners) listener();
};

// The phone takes a moment to answer, so it is asked once for all screens, not by each.
AccessibilityInfo.isReduceMotionEnabled().then(learn, () => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', learn);

const watch = (changed: () => void) => {
  listeners.add(changed);
  return () => void listeners.delete(changed);
};

/** Whether the person asked the phone for less motion. */
export const useLessMotion = (): boolean => useSyncExternalStore(watch, () => isWished);
