import { useEffect, useState } from 'react';
import { AccessibilityInfo, Platform, StyleSheet, View } from 'react-native';
import { Colors, space, text } from '@/theme';
import { AppText, Callable } from '../Text';

/** As high as the film's longest caption, so that the buttons below stay under the finger. */
export const FilmCaption = ({ captions, at }: { captions: readonly string[]; at: number }) => {
  const [tallest, setTallest] = useState(0);
  const caption = captions[at]!;

  // An iPhone knows no live regions.
  useEffect(() => {
    if (Platform.OS === 'ios') AccessibilityInfo.announceForAccessibilityWithOptions(caption, { queue: true });
  }, [caption]);

  if (!tallest) {
    return (
      <View aria-hidden onLayout={({ nativeEvent }) => setTallest(nativeEvent.layout.height)} style={styles.measure}>
        {captions.map((words) => (
          <AppText key={words} style={[text.small, styles.words, styles.stacked]}>
            {words}
          </AppText>
        ))}
      </View>
    );
  }
  return (
    <View style={[styles.box, { minHeight: tallest }]}>
      <AppText aria-live="polite" style={[text.small, styles.words]}>
        <Callable>{caption}</Callable>
      </AppText>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { justifyContent: 'center' },
  words: { paddingHorizontal: space.s + space.xs, paddingTop: space.s, textAlign: 'center', color: Colors.GREY_24 },
  measure: { flexDirection: 'row', opacity: 0 },
  stacked: { width: '100%', marginRight: '-100%', flexShrink: 0 },
});
