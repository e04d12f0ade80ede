/*
 * Gives one recording a page of its own, for a therapist who replies or a member who writes to a
 * chosen therapist. Both share the same path: the recorder fills the outgoing message and the
 * panel in the footer works on it. The mode decides the question asked, the guidance shown and
 * where the page leads after sending.
 */
import { ConversationTypes, type ConversationMessage, type Therapist } from '@/backend/protocol';
import { ScrollPage } from '@/components/Common/Screen';
import { AppText, Heading } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { handleGenericBack } from '@/navigation/back';
import { useOutgoing } from '../Client/useOutgoing';
import { useWhileInSight } from '../Client/useWhileInSight';
import { NotForEmergencies, ScopeLink } from '../Conversation/notices';
import { look } from '../look';
import { RecorderPanel } from '../Recorder/RecorderPanel';
import { SupportScript } from '../Recorder/SupportScript';
import { useRecorder } from '../Recorder/useRecorder';
import { recordText, sharingText } from '../texts';
import { useChatAfterSending } from './chats';

/** Nobody is hurried here, but a longer recording might be more than the backend takes. */
const LONGEST_SECONDS = 30 * 60;

export interface RecordInputs {
  /**
   * Travels with `messages` in `talk` straight into `useOutgoing`; this page reads neither.
   */
  conversationId?: string;
  /** What the therapist has read or heard of it. */
  messages?: readonly ConversationMessage[];
  /**
   * Only the id is used here, to address the message.
   */
  partialTherapistData?: Therapist;
  isTherapistMode?: boolean;
}

/** A page for one recording: a therapist's reply, or a member's message to a therapist of their choice. */
export const AudioRecordScreen = ({ partialTherapistData, isTherapistMode, ...talk }: RecordInputs) => {
  // Sending takes time, so going back is left to `whileInSight`, for the case that the user has
  // moved on before the answer comes.
  const whileInSight = useWhileInSight();
  const openChat = useChatAfterSending();
  const outgoing = useOutgoing({
    type: ConversationTypes.AUDIO_ONLY,
    ...talk,
    therapistId: partialTherapistData?.id,
    isTherapistMode,
    onSent: isTherapistMode ? () => whileInSight(handleGenericBack) : openChat,
    // Only the reason `unread` leaves the page, in either mode; after another failure the page
    // stays, with the recording panel still there.
    onNotSent: (reason) => reason === 'unread' && whileInSight(handleGenericBack),
  });
  // The limit is 30 × 60 = 1800 seconds, which the recorder compares as 1,800,000 milliseconds.
  const recorder = useRecorder(outgoing, LONGEST_SECONDS);

  return (
    <ScrollPage
      contentContainerStyle={look.page}
      footer={<RecorderPanel outgoing={outgoing} recorder={recorder} question={sharingText(isTherapistMode ? 3 : 2)} />}
    >
      <Heading>{recordText(9)}</Heading>
      <AppText>{Translation('components_ProfessionalConnect_UserSide_AudioRecordScreen_data_1')}</AppText>
      {!isTherapistMode && (
        <>
          <ScopeLink />
          <NotForEmergencies />
          <SupportScript />
        </>
      )}
    </ScrollPage>
  );
};
