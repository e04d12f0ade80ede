/*
 * Draws the film's position as a row of dashes, read out as one image under `label`. While the
 * film runs, the dash in sight holds a `Filling` that grows for as long as the timer in `useFilm`
 * waits; otherwise that dash is simply full.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useLessMotion } from '@/platform/lessMotion';
import { useNativeDriver } from '@/platform/nativeDriver';
import { space } from '@/theme';

interface Props {
  label: string;
  count: number;
  at: number;
  /** How long the picture in sight stays, unless the film stands still. */
  runsFor?: number;
  color: string;
}

/**
 * Starts empty on every mount. A pause takes it away, and playing on begins it at 0 again, in step
 * with the timer, which then also waits its full time anew.
 */
const Filling = ({ duration, color }: { duration: number; color: string }) => {
  const [scaleX] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const filling = Animated.timing(scaleX, { toValue: 1, duration, easing: Easing.linear, useNativeDriver });
    filling.start();
    return filling.stop;
  }, [scaleX, duration]);
  return <Animated.View style={[styles.filling, { backgroundColor: color, transform: [{ scaleX }] }]} />;
};

/** A dash for each picture. The one in sight fills up, so that the next picture comes as no surprise. */
export const FilmProgress = ({ label, count, at, runsFor, color }: Props) => {
  const isStill = useLessMotion();
  // With `at` 2, dashes 0 and 1 are full and dash 2 fills; with no filling, because of a pause,
  // the last picture or reduced motion, dash 2 is full too.
  const filling = runsFor && !isStill ? <Filling duration={runsFor} color={color} /> : null;
  return (
    <View accessible role="img" aria-label={label} style={styles.dashes}>
      {Array.from({ length: count }, (_, dash) => (
        <View
          key={dash}
          style={[styles.dash, { backgroundColor: dash < (filling ? at : at + 1) ? color : `${color}40` }]}
        >
          {dash === at && filling}
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  dashes: { flex: 1, flexDirection: 'row', gap: 3, paddingHorizontal: space.xs, paddingVertical: space.m },
  dash: { flex: 1, height: 4, borderRadius: 2, overflow: 'hidden' },
  filling: { flex: 1, transformOrigin: 'left' },
});
