/*
 * Lists a member's closed conversations and opens the tapped one. The whole conversation list is
 * fetched, then narrowed down on the device to the completed ones. Loading, failure and an empty
 * result are kept apart, so that the message for having none appears only when an answer has
 * really come.
 */
import { StyleSheet, View } from 'react-native';
import type { Conversation } from '@/backend/protocol';
import { Icon } from '@/assets/images/icons/Icon';
import { NoCompletedConvo } from '@/assets/images/ProfessionalConnect/NoCompletedConvo';
import { Art } from '@/components/Common/Pages';
import { LinkButton } from '@/components/Common/Tap';
import { AppText, Heading } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { Colors, radius, space, surface, text } from '@/theme';
import { getConversationsListFromServer } from '../Client/calls';
import { completedSessions, isNote } from '../Client/status';
import { useLoaded } from '../Client/useLoaded';
import { ListRow } from '../Conversation/ListRow';
import { LoadedList } from '../Conversation/LoadedPage';
import { Marks } from '../Conversation/marks';
import { ACCENT, look } from '../look';
import { clientText, completedText } from '../texts';
import { openChat } from './chats';

/**
 * After a failure `below` draws nothing, neither the empty message nor the refresh link, and
 * `LoadedList` is left with the text in `missing`.
 */
export const CompletedSessions = () => {
  const loaded = useLoaded(getConversationsListFromServer, undefined);
  // Stays undefined until the list is there. `items` then gets an empty array, but `closed?.length
  // === 0` is false, so nobody is told that they have no sessions while these are still loading.
  const closed = loaded.value && completedSessions(loaded.value);
  return (
    <LoadedList
      of={loaded}
      missing={clientText(9)}
      items={closed ?? []}
      row={(conversation, at) => <Session conversation={conversation} at={at} />}
      below={
        !loaded.failed && (
          <>
            {closed?.length === 0 && <NoneYet />}
            <LinkButton aside text={Translation('connect_refresh')} onPress={loaded.reload} />
          </>
        )
      }
    />
  );
};

/**
 * One row, with a file as its icon for a written note and a microphone otherwise. `Marks` takes a
 * list of conversations, hence the array of one. The date appears in the language and time zone of
 * the device.
 */
const Session = ({ conversation, at }: { conversation: Conversation; at: number }) => (
  <ListRow at={at} onPress={() => openChat(conversation)}>
    <View style={styles.kind}>
      <Icon name={isNote(conversation) ? 'file' : 'mic'} color={Colors.WHITE} />
    </View>
    <View style={surface.fill}>
      <AppText style={text.bold}>
        {Translation('components_ProfessionalConnect_UserSide_CompletedSessionsScreen_data_1')}
      </AppText>
      <Marks conversations={[conversation]} />
      <AppText style={text.small}>{Translation('component_key_TAP_TO_OPEN_MESSAGE')}</AppText>
      <AppText style={[text.small, text.italic]}>{new Date(conversation.updatedDate).toLocaleString()}</AppText>
    </View>
  </ListRow>
);

/**
 * Drawn below the empty list, not in place of it, so the refresh link stays within reach.
 */
const NoneYet = () => (
  <View style={look.page}>
    <AppText style={text.centred}>{completedText(1)}</AppText>
    <View style={look.panel}>
      <Art of={NoCompletedConvo} line={101} />
      <Heading style={text.centred}>{completedText(2)}</Heading>
      <AppText style={text.centred}>{completedText(3)}</AppText>
    </View>
  </View>
);

const styles = StyleSheet.create({ kind: { backgroundColor: ACCENT, borderRadius: radius.round, padding: space.s } });
