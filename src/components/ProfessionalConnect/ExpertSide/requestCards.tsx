/*
 * Draws the two kinds of card on the therapist's dashboard, one for a request and one for a person
 * in a study. Both open the reply page through the same function, which picks the scene by the
 * type of the conversation. Both also carry the same small line that tells of a reply written but
 * not yet sent.
 */
import { StyleSheet, View } from 'react-native';
import type { Conversation, StudyConversation } from '@/backend/protocol';
import { Tap } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { Colors, radius, space, surface, text } from '@/theme';
import { memberName } from '../Client/calls';
import { useIsUnsent } from '../Client/outbox';
import { isNote, timeLeft } from '../Client/status';
import { useSettled } from '../Client/useSettled';
import { ListRow } from '../Conversation/ListRow';
import { ACCENT, look } from '../look';

/**
 * The two inputs have the shape of ReplyInputs, and userName ends up as the title of the page.
 * Study cards pass their conversation here too, so whatever this reads must exist on both types.
 */
function openReply(conversation: Conversation) {
  const inputs = { conversationId: conversation.id, userName: memberName(conversation) };
  if (isNote(conversation)) router.push(Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_SEND_NOTE, inputs);
  else router.push(Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_SEND_AUDIO_NOTE, inputs);
}

/**
 * A component rather than a function, so that each card has its own hooks. useSettled is handed
 * the key of this therapist's reply, made of type, id and mode, together with the conversation as
 * last loaded. The hook for the unsent state then decides between the line and nothing at all.
 */
const UnsentReply = ({ to }: { to: Conversation }) => {
  useSettled([{ type: to.type, conversationId: to.id, isTherapistMode: true }], to);
  return useIsUnsent([to.id]) && <AppText style={[text.small, text.bold]}>Reply not sent</AppText>;
};

export const RequestCard = ({ conversation, at }: { conversation: Conversation; at: number }) => {
  // Date and time are written out below in the locale and time zone of the device, so one request
  // can read differently on two phones.
  const created = new Date(conversation.createdDate);
  // When this is empty the third line is left out and only date and time remain.
  const left = timeLeft(conversation.expiringOn);
  return (
    <ListRow at={at} onPress={() => openReply(conversation)}>
      <View style={surface.fill}>
        <AppText numberOfLines={3} style={text.bold}>
          {memberName(conversation)}
        </AppText>
        <AppText style={text.small}>{isNote(conversation) ? 'Text Message' : 'Voice Message'}</AppText>
        <UnsentReply to={conversation} />
      </View>
      <View style={styles.times}>
        <AppText style={text.small}>{created.toLocaleDateString()}</AppText>
        <AppText style={text.small}>{created.toLocaleTimeString()}</AppText>
        {left && <AppText style={[text.small, text.italic]}>{left}</AppText>}
      </View>
    </ListRow>
  );
};

/**
 * Goes by redCapId where RequestCard shows the member's name, and has neither the time left nor a
 * position in the list. The whole card is the button; the word "Reply" at its end is only text.
 */
export const StudyCard = ({ conversation }: { conversation: StudyConversation }) => (
  <Tap onPress={() => openReply(conversation)} style={[look.panel, look.row, styles.study]}>
    <View style={surface.fill}>
      <AppText style={text.bold}>{conversation.redCapId}</AppText>
      <AppText style={text.small}>Enrollment Date {new Date(conversation.enrollmentDate).toLocaleDateString()}</AppText>
      <AppText style={text.small}>Message Count {conversation.messagesCount}</AppText>
      <UnsentReply to={conversation} />
    </View>
    <AppText style={[text.small, text.bold, styles.reply]}>Reply</AppText>
  </Tap>
);

/**
 * The study card has one square corner at the bottom left, set after look.panel in the style list
 * so that it overrides the panel there.
 */
const styles = StyleSheet.create({
  times: { alignItems: 'flex-end' },
  study: { borderBottomLeftRadius: 0, marginBottom: space.m },
  reply: {
    color: Colors.WHITE,
    backgroundColor: ACCENT,
    borderRadius: radius.l,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
});
