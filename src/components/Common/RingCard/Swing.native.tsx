import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

/** Turns its content into place once, all on the phone's own drawing thread. */
export const Swing = ({ children }: { children: ReactNode }) => {
  const [arrival] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const easing = Easing.out(Easing.cubic);
    Animated.timing(arrival, { toValue: 1, duration: 700, easing, useNativeDriver: true }).start();
  }, [arrival]);
  const rotate = arrival.interpolate({ inputRange: [0, 1], outputRange: ['-120deg', '0deg'] });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity: arrival, transform: [{ rotate }] }]}>
      {children}
    </Animated.View>
  );
};
