/*
 * Loads one conversation by its id and works out from it whether the therapist may still reply. If
 * so, the page offers the guidelines and either a box for a written note or a button to the
 * recording page. If not, it shows a notice that explains the state of the session. The outgoing
 * reply takes its messages from the loaded conversation, and a reply that has been sent goes back
 * into the same loaded value, so the turn is worked out anew from it.
 */
import { View } from 'react-native';
import { ConversationTypes } from '@/backend/protocol';
import { Bullets } from '@/components/Common/Pages';
import { SheetLink } from '@/components/Common/Sheet';
import { TextButton } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { handleGenericBack } from '@/navigation/back';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { text } from '@/theme';
import { getConversationById } from '../Client/calls';
import { isNote, therapistTurn } from '../Client/status';
import { useLoaded } from '../Client/useLoaded';
import { useOutgoing } from '../Client/useOutgoing';
import { useWhileInSight } from '../Client/useWhileInSight';
import { ConversationView } from '../Conversation/ConversationView';
import { LeftOver, NoteBox } from '../Conversation/NoteBox';
import { ACCENT, look } from '../look';
import { ExpertPage, refresh } from './ExpertPage';
import { footerDisclaimerMessageText, footnotes, guidelines } from './texts';

export interface ReplyInputs {
  conversationId: string;
  userName: string;
}

/** A conversation as its therapist has it. A note is answered here, a voice message on the page for recording. */
export const ExpertReply = ({ conversationId, userName }: ReplyInputs) => {
  const loaded = useLoaded(getConversationById, conversationId);
  const conversation = loaded.value;
  // Stays undefined until a conversation is there, so neither the reply controls nor a notice can
  // show before that. A result other than 'reply' is used as a key of footnotes and needs a text
  // there.
  const turn = conversation && therapistTurn(conversation);
  const whileInSight = useWhileInSight();
  const outgoing = useOutgoing({
    type: ConversationTypes.TEXT_ONLY,
    conversationId,
    isTherapistMode: true,
    messages: conversation?.messages,
    // The answered conversation replaces the loaded one first, so the page is up to date even if
    // it stays open. It goes back only when isUnread is false.
    onSent(answered, isUnread) {
      loaded.show(answered);
      if (!isUnread) whileInSight(handleGenericBack);
    },
    onNotSent: loaded.reload,
  });

  // The messages go along with the id, so the recording page is handed the conversation as it was
  // loaded here.
  const record = () =>
    router.push(Scenes.PROFESSIONAL_CONNECT_USER_SIDE_AUDIO_RECORD_SCREEN, {
      conversationId,
      messages: conversation?.messages,
      isTherapistMode: true,
    });

  // LeftOver shows in two cases: the turn is known and is not 'reply', or there is no turn because
  // loading failed. While the first load is still running neither holds, and it stays away.
  return (
    <ExpertPage title={userName} right={[refresh(loaded.reload)]}>
      <ConversationView loaded={loaded} reader="therapist">
        {conversation && turn === 'reply' && (
          <>
            <SheetLink aside text="Guidelines" title="Guidelines">
              <Bullets items={guidelines} />
            </SheetLink>
            {isNote(conversation) ? (
              <NoteBox outgoing={outgoing} placeholder="Write a reply..." sendText="Send Note" />
            ) : (
              <TextButton
                text={outgoing.unsent ? 'Send Audio' : 'Record Audio'}
                color={ACCENT}
                isBusy={outgoing.isSending}
                onPress={record}
              />
            )}
          </>
        )}
        {(turn ? turn !== 'reply' : loaded.failed) && <LeftOver outgoing={outgoing} />}
        {turn && turn !== 'reply' && (
          <View style={look.notice}>
            <AppText>{footnotes[turn]}</AppText>
            <AppText style={text.small}>{footerDisclaimerMessageText}</AppText>
          </View>
        )}
      </ConversationView>
    </ExpertPage>
  );
};
