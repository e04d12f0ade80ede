import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Conversation, ConversationType } from '@/backend/protocol';
import { useAnnounced } from '@/components/Common/Announced';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import type { RootState } from '@/state';
import { Colors, radius, space, text } from '@/theme';
import { useIsUnsent } from '../Client/outbox';
import { hasNewReply } from '../Client/status';
import { windowText } from '../texts';

/** The usual red would leave white words too faint. */
const NEW = '#C62F2F';

export interface Marked {
  conversations?: readonly Conversation[];
  /** The kind of conversation that a draft is to begin. */
  begins?: ConversationType;
}

/** What a member has to know before they open something. With a title, a new reply is also said aloud. */
export const Marks = ({ conversations = [], begins, title }: Marked & { title?: string }) => {
  const isNew = useSelector(({ currentUserState: { conversationsSeen } }: RootState) =>
    conversations.some((one) => hasNewReply(one, conversationsSeen)),
  );
  const isUnsent = useIsUnsent(conversations.map(({ id }) => id).concat(begins ?? []));
  useAnnounced(isNew && title ? `${title}: ${windowText(19)}` : undefined);
  return isNew || isUnsent ? (
    <View style={styles.row}>
      {isNew && <AppText style={[styles.mark, styles.new]}>{windowText(19)}</AppText>}
      {isUnsent && <AppText style={[styles.mark, styles.unsent]}>{Translation('connect_not_sent')}</AppText>}
    </View>
  ) : null;
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: space.xs },
  mark: { ...text.small, ...text.bold, borderRadius: radius.m, paddingHorizontal: space.m, paddingVertical: 2 },
  new: { color: Colors.WHITE, backgroundColor: NEW },
  unsent: { backgroundColor: Colors.LIGHT_YELLOW },
});
