import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useLessMotion } from '@/platform/lessMotion';

/** Turns its content into place once; the browser moves it without running any code. */
export const Swing = ({ children }: { children: ReactNode }) => (
  <View style={useLessMotion() ? StyleSheet.absoluteFill : styles.swing}>{children}</View>
);

const styles = StyleSheet.create({
  swing: {
    ...StyleSheet.absoluteFill,
    animationDuration: '0.7s',
    animationTimingFunction: 'ease-out',
    animationKeyframes: { from: { opacity: 0, transform: 'rotate(-120deg)' } },
  } as ViewStyle,
});
