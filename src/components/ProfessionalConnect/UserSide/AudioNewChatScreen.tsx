/*
 * Runs a voice conversation in which the member records the next message at the foot of the chat.
 * The chat supplies the outgoing message, the recorder writes into it, and the panel works on
 * both, so the two must share the same `outgoing`.
 */
import { ConversationTypes } from '@/backend/protocol';
import { Notice } from '../Conversation/notices';
import { RecorderPanel } from '../Recorder/RecorderPanel';
import { useRecorder } from '../Recorder/useRecorder';
import { audioChatText, recordText, sharingText } from '../texts';
import { useChat, useChatAfterSending } from './chats';
import { MemberChat } from './MemberChat';

/**
 * `useRecorder` stops by itself once its clock reaches 90 × 1000 milliseconds.
 */
const LONGEST_SECONDS = 90;

const guidance = ([9, 10, 11, 12] as const).map(audioChatText).join(' ');

export const AudioNewChatScreen = ({ conversationId }: { conversationId?: string }) => {
  const openBegun = useChatAfterSending();
  // Only a chat that is just beginning has to be opened after sending; an existing one is already
  // on screen.
  const chat = useChat(ConversationTypes.AUDIO_ONLY, conversationId, conversationId ? undefined : openBegun);
  const recorder = useRecorder(chat.outgoing, LONGEST_SECONDS);

  return (
    <MemberChat
      {...chat}
      isRecording={recorder.isRecording}
      intro={<Notice>{guidance}</Notice>}
      waiting={audioChatText(8)}
    >
      <RecorderPanel outgoing={chat.outgoing} recorder={recorder} question={sharingText(2)} limit={recordText(12)} />
    </MemberChat>
  );
};
