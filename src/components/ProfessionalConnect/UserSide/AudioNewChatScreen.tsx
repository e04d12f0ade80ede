import { ConversationTypes } from '@/backend/protocol';
import { getConversationById } from '../Client/calls';
import { useLoaded } from '../Client/useLoaded';
import { useOutgoing } from '../Client/useOutgoing';
import { Notice } from '../Conversation/notices';
import { RecorderPanel } from '../Recorder/RecorderPanel';
import { useRecorder } from '../Recorder/useRecorder';
import { audioChatText, recordText, sharingText } from '../texts';
import { useChatAfterSending } from './chats';
import { MemberChat } from './MemberChat';

const LONGEST_SECONDS = 90;

const guidance = ([9, 10, 11, 12] as const).map(audioChatText).join(' ');

export const AudioNewChatScreen = ({ conversationId }: { conversationId?: string }) => {
  const loaded = useLoaded(getConversationById, conversationId ?? null);
  const openNewChat = useChatAfterSending(ConversationTypes.AUDIO_ONLY);
  const outgoing = useOutgoing({
    type: ConversationTypes.AUDIO_ONLY,
    conversationId,
    therapistId: loaded.value?.therapist?.id,
    messages: loaded.value?.messages,
    onSent: conversationId ? loaded.loadAfresh : openNewChat,
    onNotSent: loaded.reload,
  });
  const recorder = useRecorder(outgoing, LONGEST_SECONDS);

  return (
    <MemberChat
      conversationId={conversationId}
      loaded={loaded}
      outgoing={outgoing}
      isRecording={recorder.isRecording}
      intro={<Notice>{guidance}</Notice>}
      waiting={audioChatText(8)}
    >
      <RecorderPanel outgoing={outgoing} recorder={recorder} question={sharingText(2)} limit={recordText(12)} />
    </MemberChat>
  );
};
