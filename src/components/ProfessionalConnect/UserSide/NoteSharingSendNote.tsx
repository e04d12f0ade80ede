/*
 * Lets a member write the first note to a therapist they have chosen. The note box edits and sends
 * the outgoing message, and after sending the member is taken to the chat. Guidance on emergencies
 * and scope stands around the box.
 */
import { useState } from 'react';
import { ConversationTypes, type Therapist } from '@/backend/protocol';
import { ChoiceList, numbered } from '@/components/Common/ChoiceList';
import { ScrollPage } from '@/components/Common/Screen';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { Colors } from '@/theme';
import { useOutgoing } from '../Client/useOutgoing';
import { NoteBox } from '../Conversation/NoteBox';
import { NotForEmergencies, ScopeLink } from '../Conversation/notices';
import { look } from '../look';
import { firstNoteText, SEND, sessionData } from '../texts';
import { useChatAfterSending } from './chats';

/**
 * Built once when the module loads, so the list gets the same options at each drawing.
 */
const noteTags = numbered(([50, 51, 52, 53, 54, 55, 56, 57, 58, 59] as const).map(sessionData));

/**
 * The therapist is required here, unlike on the recording page, because a first note has no
 * conversation that could say whom it is for.
 */
export interface FirstNoteInputs {
  partialTherapistData: Therapist;
}

/** A note to a therapist of the member's choice. */
export const NoteSharingSendNote = ({ partialTherapistData }: FirstNoteInputs) => {
  const [tags, setTags] = useState<readonly string[]>([]);
  // `useChatAfterSending` is a hook although it stands inside an argument, so this call must not
  // move into a condition or a callback.
  const outgoing = useOutgoing({
    type: ConversationTypes.TEXT_ONLY,
    therapistId: partialTherapistData.id,
    onSent: useChatAfterSending(),
  });
  return (
    <ScrollPage contentContainerStyle={look.page}>
      <AppText>{firstNoteText(7)}</AppText>
      <ChoiceList
        several
        look="pill"
        label={firstNoteText(7)}
        options={noteTags}
        chosen={tags}
        onChange={setTags}
        color={Colors.MALIBU_BLUE}
      />
      <NotForEmergencies />
      <NoteBox
        outgoing={outgoing}
        placeholder={Translation('component_key_START_TYPING')}
        sendText={Translation(SEND)}
      />
      <ScopeLink />
    </ScrollPage>
  );
};
