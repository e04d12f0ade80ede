/*
 * Runs a written conversation between a member and a therapist. The chat supplies the messages and
 * the outgoing note, `MemberChat` decides whether the box for writing appears, and `send` holds
 * back notes that are too short. After a note is sent, a member whose age or gender is missing may
 * be asked for it in a sheet over the chat.
 */
import { useState } from 'react';
import { ConversationTypes, STUDY_ROLE } from '@/backend/protocol';
import { ProfileSheet } from '@/components/UserProfile';
import { Translation } from '@/locales';
import { useBackKey } from '@/navigation/useScene';
import { showAlert } from '@/state/alerts';
import { getOwnRecord } from '../Client/calls';
import { useLoaded } from '../Client/useLoaded';
import { NoteBox } from '../Conversation/NoteBox';
import { Notice } from '../Conversation/notices';
import { noteChatText, SEND } from '../texts';
import { useChat } from './chats';
import { MemberChat } from './MemberChat';

const FEWEST_WORDS = 5;

/** The key that puts the keyboard away must not also close a half-written note. */
const stay = () => true;

export const UserChatWithExpert = ({ conversationId }: { conversationId?: string }) => {
  useBackKey(stay);
  const user = useLoaded(getOwnRecord, undefined).value;
  // `asked` is final, so a closed sheet does not return while this screen stays mounted. From
  // `open` it can fall back to `notAsked` when another note is unsent, which leaves the question
  // for a later sending.
  const [aboutYourself, setAboutYourself] = useState<'notAsked' | 'open' | 'asked'>('notAsked');
  const askAboutYourself = () => {
    // Strictly null: while the record is still loading these fields are undefined, and nobody is
    // asked for something they may have given already.
    if (aboutYourself === 'notAsked' && (user?.age === null || user?.gender === null)) setAboutYourself('open');
  };
  const chat = useChat(ConversationTypes.TEXT_ONLY, conversationId, askAboutYourself);
  const { loaded, outgoing } = chat;
  // It begins by saying that the note is sent. While another waits unsent, it comes after that one instead.
  if (aboutYourself === 'open' && outgoing.unsent) setAboutYourself('notAsked');
  // Either the member's role or the conversation itself is enough. Before both are loaded this may
  // be undefined, which `MemberChat` takes as false.
  const isStudyUser = user?.userRole === STUDY_ROLE || loaded.value?.isCarConversation;

  // Passed as `onSend`, so that the count of words comes before the real sending. A note that is
  // too short stays unsent as it is.
  const send = () => {
    if ((outgoing.unsent?.text ?? '').split(/\s/).length < FEWEST_WORDS) {
      showAlert({ title: noteChatText(11), message: noteChatText(12) });
    } else outgoing.send();
  };

  return (
    <>
      <MemberChat
        {...chat}
        isStudyUser={isStudyUser}
        intro={<Notice>{noteChatText(isStudyUser ? 10 : 9)}</Notice>}
        waiting={noteChatText(8)}
      >
        <NoteBox
          outgoing={outgoing}
          placeholder={Translation('connect_message')}
          sendText={Translation(SEND)}
          onSend={send}
        />
      </MemberChat>
      {aboutYourself === 'open' && (
        <ProfileSheet
          intro={Translation('components_Common_UserProfile_UserProfile_12')}
          onClose={() => setAboutYourself('asked')}
        />
      )}
    </>
  );
};
