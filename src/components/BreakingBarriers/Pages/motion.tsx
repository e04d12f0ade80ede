import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Art } from '@/components/Common/Pages';
import type { Drawing } from '@/components/Common/Picture';
import { useLoop } from '@/components/Common/useLoop';
import { useLessMotion } from '@/platform/lessMotion';
import { useNativeDriver } from '@/platform/nativeDriver';

/** Runs from 0 to 1 once. For whoever asked the phone for less motion it is there at once. */
const useRise = (duration: number): Animated.Value => {
  const isStill = useLessMotion() || duration === 0;
  const [value] = useState(() => new Animated.Value(isStill ? 1 : 0));
  useEffect(() => {
    const easing = Easing.inOut(Easing.ease);
    const rise = Animated.timing(value, { toValue: 1, duration, easing, useNativeDriver });
    if (isStill) value.setValue(1);
    else rise.start();
    return () => rise.stop();
  }, [value, duration, isStill]);
  return value;
};

/** One part of a chat. All parts begin together, so the milliseconds that each takes give their order. */
export const FadeIn = ({ over, children }: { over: number; children: ReactNode }) => (
  <Animated.View style={{ opacity: useRise(over) }}>{children}</Animated.View>
);

interface MovingArtProps {
  /** What stands still. */
  of: Drawing;
  /** What moves, drawn on the same grid where it comes to rest. */
  moving: Drawing;
  /** How far to the left of that it sets out, in points. */
  way: number;
}

/** A drawing of which one part travels into its place. */
export const MovingArt = ({ of, moving, way }: MovingArtProps) => {
  const translateX = useRise(2400).interpolate({ inputRange: [0, 1], outputRange: [-way, 0] });
  return (
    <View style={styles.stage}>
      <Art of={of} size="large" />
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>
        <Art of={moving} size="large" />
      </Animated.View>
    </View>
  );
};

/** Two layers of a drawing, of which one grows while the other shrinks. */
export const SwayingArt = ({ of: [back, front] }: { of: readonly [Drawing, Drawing] }) => {
  const beat = useLoop(1800);
  const between = (from: number, to: number) => ({
    transform: [{ scaleY: beat.interpolate({ inputRange: [0, 0.5, 1], outputRange: [from, to, from] }) }],
  });
  return (
    <View>
      <Animated.View style={between(1, 0.55)}>
        <Art of={back} />
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, between(0.55, 1)]}>
        <Art of={front} />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({ stage: { overflow: 'hidden' } });
