/*
 * Shows the caption at `at` in a box whose minimum height is that of the tallest caption measured
 * so far. Each caption is first laid out unseen at full width, and its height is kept under its
 * words. Heights of 40, 60 and 20 hold the box at 60, whichever caption is in sight.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors, space, text } from '@/theme';
import { AppText, Callable } from '../Text';

/** As high as the film's longest caption, so that the buttons below stay under the finger. */
export const FilmCaption = ({ captions, at }: { captions: readonly string[]; at: number }) => {
  const [heights, setHeights] = useState<Record<string, number>>({});
  const caption = captions[at]!;

  // A measured caption drops out of the hidden copies, so once all have a height only the visible
  // text is left.
  const unmeasured = captions.filter((words) => !heights[words]);
  return (
    <View style={[styles.box, { minHeight: Math.max(0, ...Object.values(heights)) }]}>
      {unmeasured.map((words) => (
        <AppText
          key={words}
          aria-hidden
          onLayout={({ nativeEvent: { layout } }) => setHeights((known) => ({ ...known, [words]: layout.height }))}
          style={[text.small, styles.words, styles.unseen]}
        >
          {words}
        </AppText>
      ))}
      <AppText aria-live="polite" style={[text.small, styles.words]}>
        <Callable>{caption}</Callable>
      </AppText>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { justifyContent: 'center' },
  words: { paddingHorizontal: space.s + space.xs, paddingTop: space.s, textAlign: 'center', color: Colors.GREY_24 },
  unseen: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0 },
});
