/*
 * Fills the time of waiting with one of four drawings and a spinner, and has the wait announced to
 * those who can't see either.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { ALDeepBreaths } from '@/assets/images/AppLoader/ALDeepBreaths';
import { ALHoldingOn } from '@/assets/images/AppLoader/ALHoldingOn';
import { ALTakeAMoment } from '@/assets/images/AppLoader/ALTakeAMoment';
import { ALWellBeing } from '@/assets/images/AppLoader/ALWellBeing';
import { Translation } from '@/locales';
import { Colors, relativeHeight, space } from '@/theme';
import { Announced } from './Announced';
import { Picture } from './Picture';

const drawings = [ALDeepBreaths, ALHoldingOn, ALTakeAMoment, ALWellBeing] as const;

/** What a screen shows while it waits for the backend: a kind word, drawn, and a spinner. */
export const AppLoader = () => {
  // The function given to useState runs only for the first drawing, so the picture doesn't change
  // while the wait goes on. Math.random stays below 1, so the index runs from 0 to 3: 0.99 times 4
  // is 3.96, cut to 3.
  const [Drawn] = useState(() => drawings[Math.floor(Math.random() * drawings.length)] ?? ALDeepBreaths);
  // One text for all four drawings, so what is heard doesn't depend on the draw.
  const says = Translation('picture_ALHoldingOn');
  return (
    <Announced accessible says={says} aria-label={says} style={styles.box}>
      <Picture of={Drawn} screen="AppLoader" line={66} style={styles.drawing} />
      <ActivityIndicator size="large" color={Colors.CHETWODE_BLUE} />
    </Announced>
  );
};

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: space.l, alignSelf: 'stretch' },
  drawing: { width: '80%', height: relativeHeight(2.6) },
});
