import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { useLessMotion } from '@/platform/lessMotion';

/**
 * Turns its content into place once, all on the phone's own drawing thread. Whoever asked the phone for less
 * motion finds it in place.
 */
export const Swing = ({ children }: { children: ReactNode }) => {
  const isStill = useLessMotion();
  const [arrival] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const swing = { toValue: 1, duration: 700, easing: Easing.out(Easing.cubic), useNativeDriver: true };
    if (isStill) arrival.setValue(1);
    else Animated.timing(arrival, swing).start();
  }, [arrival, isStill]);
  const rotate = arrival.interpolate({ inputRange: [0, 1], outputRange: ['-120deg', '0deg'] });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity: arrival, transform: [{ rotate }] }]}>
      {children}
    </Animated.View>
  );
};
