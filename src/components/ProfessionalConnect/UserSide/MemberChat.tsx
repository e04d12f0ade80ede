/*
 * Lays out a conversation for the member and lets the turn decide what follows the messages. The
 * screens for notes and for voice pass in their own chat and, as children, their own means of
 * answering, which is drawn only when it is the member's turn. In the other cases a notice or the
 * unsent remainder takes that place.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { ConversationWithMessages } from '@/backend/protocol';
import { Announced } from '@/components/Common/Announced';
import { HtmlText, plainText } from '@/components/Common/HtmlText';
import { Translation } from '@/locales';
import { surface } from '@/theme';
import { memberTurn } from '../Client/status';
import type { Loaded } from '../Client/useLoaded';
import type { Outgoing } from '../Client/useOutgoing';
import { ConversationView } from '../Conversation/ConversationView';
import { LeftOver } from '../Conversation/NoteBox';
import { Notice, NotForEmergencies } from '../Conversation/notices';
import { look } from '../look';
import { PanelHeader } from './PanelHeader';

interface Props {
  /** None before the first message. */
  conversationId?: string;
  loaded: Loaded<ConversationWithMessages>;
  outgoing: Outgoing;
  isStudyUser?: boolean;
  /**
   * Not read here: it reaches `ConversationView` with the rest of `view`.
   */
  isRecording?: boolean;
  intro: ReactNode;
  /** Markup that says that the message is with the therapist. */
  waiting: string;
  /** Where the member writes or records. */
  children: ReactNode;
}

/** A conversation as its member has it: whose turn it is decides what stands at its foot. */
export const MemberChat = ({ conversationId, loaded, outgoing, isStudyUser, waiting, children, ...view }: Props) => {
  const conversation = loaded.value;
  // Without a conversation the member may write at once. With one, the turn is undefined until it
  // has loaded, and then neither a notice nor the writing box appears. `LeftOver` shows for a
  // known turn other than `write`, such as `wait`, and also when the turn is unknown because
  // loading failed, so an unsent message stays reachable.
  const turn = conversationId ? conversation && memberTurn(conversation, isStudyUser ?? false) : 'write';
  return (
    <View style={surface.fill}>
      <PanelHeader onReload={conversationId ? loaded.reload : undefined} />
      <ConversationView {...view} intro={turn !== 'closed' && view.intro} loaded={loaded} reader="member">
        {turn === 'wait' && (
          <Announced says={plainText(waiting)} style={look.notice}>
            <HtmlText html={waiting} />
          </Announced>
        )}
        {turn === 'closed' && <Notice>{Translation('connect_closed')}</Notice>}
        {turn === 'capReached' && <Notice>{Translation('connect_cap_reached')}</Notice>}
        {(turn ? turn !== 'write' : loaded.failed) && <LeftOver outgoing={outgoing} />}
        <NotForEmergencies />
        {turn === 'write' && children}
      </ConversationView>
    </View>
  );
};
