import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { useEffect, useId } from 'react';
import { noteFailure } from './debugLog';

/** Keeps the screen from going dark while nobody touches it. Where the phone refuses, it dims as it always does. */
export const useScreenAwake = (isWanted: boolean): void => {
  const tag = useId();
  useEffect(() => {
    if (!isWanted) return undefined;
    const granted = activateKeepAwakeAsync(tag);
    granted.catch(noteFailure('The screen is not kept awake'));
    // A browser grants it a moment later, and can't give back what it does not hold yet.
    return () => void granted.then(() => deactivateKeepAwake(tag)).catch(() => undefined);
  }, [isWanted, tag]);
};
