/*
 * Shows a member's sessions as cards: for notes and for voice messages the open conversations and
 * a way to begin, and below them one card for completed sessions. The conversations come in from
 * the landing page, and the outbox adds what has been written but not sent. From both, each kind
 * works out which cards it needs and where they lead. Two sheets, for the limits and for common
 * questions, open over the page one at a time.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { AudioVideoBuddy } from '@/assets/images/ProfessionalConnect/AudioVideoBuddy';
import { CompletedSessionsSvg } from '@/assets/images/ProfessionalConnect/CompletedSessionsSvg';
import { NoteSharingSession } from '@/assets/images/ProfessionalConnect/NoteSharingSession';
import { ConversationTypes } from '@/backend/protocol';
import { IconButton, LinkButton, Shield } from '@/components/Common/Tap';
import { AppText, Heading } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { maxWord } from '@/locales/placeholders';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { useScreenFrame } from '@/navigation/useScreenFrame';
import { ProfessionalConnectTelemetryPageTime as Timers } from '@/telemetry/names';
import { Colors, surface, text } from '@/theme';
import { isWritten, useOutbox } from '../Client/outbox';
import { completedSessions, isNote, openConversations } from '../Client/status';
import { useSettled } from '../Client/useSettled';
import { LoadedPage, LoadState } from '../Conversation/LoadedPage';
import { NotForEmergencies } from '../Conversation/notices';
import { ACCENT } from '../look';
import { clientText, firstNoteText, sessionData, windowText } from '../texts';
import { openChat } from '../UserSide/chats';
import { statusLine, type Sessions } from '../UserSide/useSessions';
import { SessionCard } from './SessionCard';
import { LimitsSheet, QuestionsSheet } from './sheets';

const GROUND = Colors.PATTERNS_BLUE;

/**
 * One entry for each kind of conversation, in the order shown. Here begins is the scene where a
 * new conversation starts, whereas the SessionCard prop of the same name takes the type.
 */
const kinds = [
  {
    type: ConversationTypes.TEXT_ONLY,
    card: { title: sessionData(2), hint: windowText(17), drawing: NoteSharingSession },
    begins: Scenes.PROFESSIONAL_CONNECT_USER_SIDE_EXPERT_CHAT,
  },
  {
    type: ConversationTypes.AUDIO_ONLY,
    card: { title: sessionData(5), hint: windowText(18), drawing: AudioVideoBuddy },
    begins: Scenes.PROFESSIONAL_CONNECT_USER_SIDE_AUDIO_LANDING_PAGE,
  },
] as const;

/** A card for each open conversation of a kind, and one to begin the next when none is, or when it is begun. */
const KindCards = ({ type, card, begins, sessions }: (typeof kinds)[number] & { sessions: Sessions }) => {
  const { conversations } = sessions;
  // Looks under the type alone, with no conversation id, which is where a message that starts a
  // new conversation waits. A reply within an existing conversation does not count as begun.
  const [, isBegun] = useOutbox((waiting) => isWritten(waiting[type]));
  // Empty while the conversations are still loading, so that no open card shows and the card to
  // begin takes its place with whatever status applies.
  const alike = conversations?.filter((one) => one.type === type) ?? [];
  // Covers the message that begins a conversation, keyed by type alone, and one key for each
  // conversation of this kind. It gets all of alike, not just the open ones, so a message to a
  // conversation that has since closed is covered too.
  useSettled([{ type }, ...alike.map(({ id }) => ({ type, conversationId: id }))], conversations);
  const open = openConversations(type, alike);
  const status = sessions.statusOf(type);
  // Undefined for every status but 'free', which disables the card while its status line still
  // shows.
  const begin = status.is === 'free' ? () => router.push(begins) : undefined;
  // An open conversation without a therapist does not hold back the card to begin, so both show.
  // Once one of them has a therapist, that card goes, unless a new message is already written;
  // then it stays and opens that message even if the status is not 'free'. With two or more open
  // conversations the hint gives way to the time of the last update, which tells the cards apart.
  return (
    <>
      {open.map((one) => (
        <SessionCard
          key={one.id}
          {...card}
          conversations={[one]}
          hint={open.length > 1 ? new Date(one.updatedDate).toLocaleString() : card.hint}
          status={statusLine({ is: 'inProgress' }, sessions)}
          therapist={isNote({ type }) ? undefined : one.therapist}
          onPress={() => openChat(one)}
        />
      ))}
      {(isBegun || !open.some(({ therapist }) => therapist)) && (
        <SessionCard
          {...card}
          begins={type}
          status={statusLine(status, sessions)}
          onPress={isBegun ? () => openChat({ type }) : begin}
        />
      )}
    </>
  );
};

/** A card for whatever can be opened or begun, and one for what is over. */
export const SessionWindow = ({ sessions }: { sessions: Sessions }) => {
  useScreenFrame({
    source: 'src/components/ProfessionalConnect/LandingPage/SessionWindow',
    page: Timers.PROFESSIONALCONNECT_LANDING_PAGE_TIME,
  });
  // One value for both sheets, so they can't be open together; undefined means that neither is.
  const [sheet, setSheet] = useState<'limits' | 'questions'>();
  const close = () => setSheet(undefined);
  // Stays undefined until the conversations are there, which is different from an empty list.
  // Undefined gives the 'unknown' status and a card that can't be pressed; a count of 0 takes the
  // plural word and can be opened, and only 1 takes the singular.
  const past = sessions.conversations && completedSessions(sessions.conversations);
  const completed = past?.length;

  // A failed load adds its message above the cards but doesn't remove them, so conversations that
  // are still held, and messages begun in the outbox, remain within reach.
  return (
    <View style={surface.fill}>
      <LoadedPage ground={GROUND} onPull={sessions.reload}>
        <View style={surface.row}>
          <Heading style={surface.fill}>{sessionData(1)}</Heading>
          <IconButton icon="replay" label={Translation('connect_refresh')} color={ACCENT} onPress={sessions.reload} />
          <IconButton icon="help" label={windowText(4)} color={ACCENT} onPress={() => setSheet('limits')} />
        </View>
        <NotForEmergencies />
        {sessions.failed && <LoadState of={sessions} missing={clientText(9)} />}
        {kinds.map((kind) => (
          <KindCards key={kind.type} {...kind} sessions={sessions} />
        ))}
        <SessionCard
          title={Translation('component_key_COMPLETED_CONVO')}
          status={
            completed === undefined
              ? statusLine({ is: 'unknown' }, sessions)
              : maxWord(Translation(completed === 1 ? 'components_key_SESSION' : 'components_key_SESSIONS'), completed)
          }
          drawing={CompletedSessionsSvg}
          conversations={past}
          onPress={
            completed === undefined
              ? undefined
              : () => router.push(Scenes.PROFESSIONAL_CONNECT_USER_SIDE_COMPLETED_SESSIONS)
          }
        />
        <View>
          <AppText style={text.bold}>{firstNoteText(4)}</AppText>
          <LinkButton text={firstNoteText(5)} ground={GROUND} onPress={() => setSheet('questions')} />
        </View>
      </LoadedPage>
      {/* A second tap on the last slide's button would press what comes to stand there. */}
      <Shield />
      {sheet === 'limits' && <LimitsSheet onClose={close} />}
      {sheet === 'questions' && <QuestionsSheet onClose={close} />}
    </View>
  );
};
