import { use, useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { ShownContext } from '@/navigation/useScreenFrame';
import { useLessMotion } from '@/platform/lessMotion';
import { useNativeDriver } from '@/platform/nativeDriver';

/**
 * Runs from 0 to 1 over and over. It rests for whoever asked for less motion, and while another scene covers its own:
 * there it would drain the battery with 60 frames a second that nobody sees.
 */
export const useLoop = (duration: number, easing?: (at: number) => number): Animated.Value => {
  const isStill = useLessMotion();
  const isShown = use(ShownContext);
  const [value] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (isStill || !isShown) return undefined;
    const round = { toValue: 1, duration, easing, useNativeDriver, isInteraction: false };
    const loop = Animated.loop(Animated.timing(value, round));
    // A phone begins every round where the value stands at the start.
    value.setValue(0);
    loop.start();
    return () => loop.stop();
  }, [value, duration, easing, isStill, isShown]);
  return value;
};
