/*
 * Fades a picture in from 0.3 to full opacity within 350 ms, once per mount, so it relies on
 * `FilmPlayer` giving it a new key for each picture. It is hidden from screen readers.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { FILM_GRID } from '@/assets/images/Films';
import { Picture } from '@/assets/images/kit/Picture';
import { useLessMotion } from '@/platform/lessMotion';
import { useNativeDriver } from '@/platform/nativeDriver';

/** One picture of a film, which fades in. */
export const FilmScreen = ({ children }: { children: ReactNode }) => {
  const isStill = useLessMotion();
  const [opacity] = useState(() => new Animated.Value(0.3));
  // The animation runs even with reduced motion; the style merely leaves its value out then.
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 350, useNativeDriver }).start();
  }, [opacity]);
  return (
    <Animated.View aria-hidden style={[styles.screen, isStill ? null : { opacity }]}>
      <Picture box={FILM_GRID}>{children}</Picture>
    </Animated.View>
  );
};

const styles = StyleSheet.create({ screen: { width: '100%', aspectRatio: FILM_GRID[0] / FILM_GRID[1] } });
