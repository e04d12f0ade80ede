/*
 * Draws one card of the session window: title, marks, status line and drawing, with a therapist's
 * photo and a hint where they are given. What the card opens is up to the caller, who passes the
 * handler.
 */
import { StyleSheet, View } from 'react-native';
import type { Therapist } from '@/backend/protocol';
import { Picture, type Drawing } from '@/components/Common/Picture';
import { Tap } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { Colors, space, surface, text } from '@/theme';
import { Marks, type Marked } from '../Conversation/marks';
import { look } from '../look';
import { sessionData } from '../texts';
import { TherapistPhoto } from '../TherapistPhoto';

/**
 * Takes in the props of Marks as well, which is how a caller says what the marks are about: the
 * window passes either conversations or the type that the card begins.
 */
interface Props extends Marked {
  title: string;
  status: string;
  drawing: Drawing;
  hint?: string;
  /**
   * Both null and undefined leave out the row with the photo.
   */
  therapist?: Therapist | null;
  /** Absent when there is nothing to open. */
  onPress?: () => void;
}

/**
 * Whatever is not named here collects in marked and goes on to Marks untouched. Without onPress
 * the card is disabled but still drawn in full, so its status line can tell why there is nothing
 * to open.
 */
export const SessionCard = ({ title, status, drawing, hint, therapist, onPress, ...marked }: Props) => (
  <Tap disabled={!onPress} onPress={onPress} style={[surface.card, look.row]}>
    <View style={styles.words}>
      <AppText style={text.heading}>{title}</AppText>
      <Marks {...marked} title={title} />
      <AppText style={[text.small, styles.status]}>{status}</AppText>
      {therapist && (
        <View style={styles.therapist}>
          <TherapistPhoto photo={therapist.photo} size={28} />
          <AppText style={[text.small, surface.fill]}>{sessionData(61)}</AppText>
        </View>
      )}
      {hint && <AppText style={[text.small, text.italic]}>{hint}</AppText>}
    </View>
    <Picture of={drawing} screen="SessionWindow" line={243} style={styles.drawing} />
  </Tap>
);

/**
 * The words take all the width that the fixed drawing of 72 by 72 leaves, so long titles wrap
 * instead of pushing it out.
 */
const styles = StyleSheet.create({
  words: { flex: 1, gap: space.xs },
  status: { color: Colors.CHETWODE_BLUE },
  therapist: { ...surface.row, gap: space.s },
  drawing: { width: 72, height: 72 },
});
