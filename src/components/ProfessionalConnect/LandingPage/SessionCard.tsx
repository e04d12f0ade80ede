import { StyleSheet, View } from 'react-native';
import type { Therapist } from '@/backend/protocol';
import { useAnnounced } from '@/components/Common/Announced';
import { Picture, type Drawing } from '@/components/Common/Picture';
import { Tap } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { Colors, radius, space, surface, text } from '@/theme';
import { look } from '../look';
import { sessionData, windowText } from '../texts';
import { TherapistPhoto } from '../TherapistPhoto';

/** The usual red would leave white words too faint. */
const BADGE = '#C62F2F';

interface Props {
  title: string;
  status: string;
  drawing: Drawing;
  hint?: string;
  therapist?: Therapist | null;
  hasNewReply?: boolean;
  /** Absent when there is nothing to open. */
  onPress?: () => void;
}

export const SessionCard = ({ title, status, drawing, hint, therapist, hasNewReply, onPress }: Props) => {
  useAnnounced(hasNewReply ? `${title}: ${windowText(19)}` : undefined);
  return (
    <Tap disabled={!onPress} onPress={onPress} style={[surface.card, look.row]}>
      <View style={styles.words}>
        <AppText style={text.heading}>{title}</AppText>
        {hasNewReply && <AppText style={[text.small, text.bold, styles.badge]}>{windowText(19)}</AppText>}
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
};

const styles = StyleSheet.create({
  words: { flex: 1, gap: space.xs },
  status: { color: Colors.CHETWODE_BLUE },
  badge: {
    alignSelf: 'flex-start',
    color: Colors.WHITE,
    backgroundColor: BADGE,
    borderRadius: radius.m,
    paddingHorizontal: space.m,
    paddingVertical: 2,
  },
  therapist: { ...surface.row, gap: space.s },
  drawing: { width: 72, height: 72 },
});
