import { use, useEffect, useState, useSyncExternalStore } from 'react';
import { AccessibilityInfo, AppState, Platform } from 'react-native';
import { ShownContext } from '@/navigation/useScreenFrame';
import { useScreenAwake } from '@/platform/keepAwake';

/** Time to look at the picture, and then to read slowly. A letter of Kannada or Hindi is as quick as a Latin one. */
const readingTime = (caption: string) => 2500 + 75 * caption.length;

const watchApp = (changed: () => void) => {
  const subscription = AppState.addEventListener('change', changed);
  return () => subscription.remove();
};
const isAppInFront = () => AppState.currentState !== 'background' && AppState.currentState !== 'inactive';

/** Where a film stands. It moves on only while it can be seen, and stays on its last picture. */
export const useFilm = (captions: readonly string[]) => {
  const [at, setAt] = useState(0);
  const [paused, setPaused] = useState(false);
  const shown = use(ShownContext);
  const inSight = useSyncExternalStore(watchApp, isAppInFront) && shown;
  const isLast = at === captions.length - 1;
  const runsFor = inSight && !paused && !isLast ? readingTime(captions[at]!) : undefined;

  // Many watch without a touch, for longer than a screen stays lit by itself.
  useScreenAwake(runsFor !== undefined);
  useEffect(() => {
    if (!runsFor) return undefined;
    const timer = setTimeout(() => setAt(at + 1), runsFor);
    return () => clearTimeout(timer);
  }, [at, runsFor]);

  // A screen reader has a pace of its own, and is still reading the page. A browser always claims to have one.
  useEffect(() => {
    if (Platform.OS !== 'web') void AccessibilityInfo.isScreenReaderEnabled().then((on) => on && setPaused(true));
  }, []);

  return {
    at,
    isLast,
    paused,
    inSight,
    runsFor,
    toggle: () => setPaused(!paused),
    back: () => setAt(Math.max(at - 1, 0)),
    forward: () => setAt(Math.min(at + 1, captions.length - 1)),
    again: () => {
      setAt(0);
      setPaused(false);
    },
  };
};
