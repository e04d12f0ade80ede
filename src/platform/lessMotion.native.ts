import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';
import { createWatchers } from './watchers';

const { watch, tell } = createWatchers();
let isWished = false;

const learn = (wished: boolean) => {
  isWished = wished;
  tell();
};

// The phone takes a moment to answer, so it is asked once for all screens, not by each.
AccessibilityInfo.isReduceMotionEnabled().then(learn, () => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', learn);

/** Whether the person asked the phone for less motion. */
export const useLessMotion = (): boolean => useSyncExternalStore(watch, () => isWished);
