import { StyleSheet } from 'react-native';
import { Art } from '@/components/Common/Pages';
import type { Drawing } from '@/components/Common/Picture';
import { AppText, Heading } from '@/components/Common/Text';
import { Colors, text } from '@/theme';

/** A step that tells of the feature: light words over a drawing, on a deep ground. */
export const slide = (drawing: Drawing, words: string, heading?: string) => ({
  ground: Colors.CHETWODE_BLUE,
  content: (
    <>
      {heading && <Heading style={[text.title, styles.words]}>{heading}</Heading>}
      <AppText style={[!heading && text.heading, styles.words]}>{words}</AppText>
      <Art of={drawing} size="large" />
    </>
  ),
});

const styles = StyleSheet.create({ words: { color: Colors.WHITE, textAlign: 'center' } });
