/*
 * Presents a therapist and leads on to the page for a first note. What the caller already knows,
 * such as name and photo, is drawn at once, while the therapist's message and the state of the
 * member's sessions load separately. The button opens only for an available therapist and a free
 * text session, and the line below it explains the state.
 */
import { View } from 'react-native';
import { ConversationTypes, type Therapist } from '@/backend/protocol';
import { TextButton } from '@/components/Common/Tap';
import { AppText, Heading } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { showAlert } from '@/state/alerts';
import { surface, text } from '@/theme';
import { getDetailedDataForTherapist } from '../Client/calls';
import { useLoaded } from '../Client/useLoaded';
import { LoadedPage, LoadState } from '../Conversation/LoadedPage';
import { ACCENT, look } from '../look';
import { clientText, profileText } from '../texts';
import { TherapistPhoto } from '../TherapistPhoto';
import { statusLine, useSessions } from './useSessions';

/**
 * The first button merely closes the alert, so the member stays on this page; the second leads to
 * the profile, where a name can be entered.
 */
const askForName = () =>
  showAlert({
    title: profileText(2),
    message: profileText(3),
    buttons: [
      { text: Translation('component_key_OKAY') },
      {
        text: profileText(1),
        onPress() {
          // The order matters: the profile is pushed after the jump to the home scene, not on top
          // of this page.
          router.jump(Scenes.HOME);
          router.push(Scenes.USER_PROFILE);
        },
      },
    ],
  });

/** One therapist, before a first note to them. */
export const NoteSharingExpertProfile = ({ partialTherapistData }: { partialTherapistData: Therapist }) => {
  const { id, photo, therapistName, isAvailable } = partialTherapistData;
  // Loaded apart from the sessions, so a failure here costs only the quotation and does not block
  // the button.
  const details = useLoaded(getDetailedDataForTherapist, id);
  const sessions = useSessions();
  // Asks about text sessions only, as a note is what this page leads to.
  const status = sessions.statusOf(ConversationTypes.TEXT_ONLY);

  const write = () => {
    // While the member's record has not loaded, `user` is undefined, the comparison fails and the
    // note page opens without asking for a name.
    if (sessions.user?.userName === '') askForName();
    else router.push(Scenes.PROFESSIONAL_CONNECT_NOTE_SHARING_SEND_NOTE, { partialTherapistData });
  };

  return (
    <LoadedPage onPull={sessions.reload}>
      <View style={[look.panel, surface.centred]}>
        <TherapistPhoto photo={photo} size={112} />
        <Heading style={text.centred}>{therapistName}</Heading>
      </View>
      {details.value && <AppText style={[text.italic, text.centred]}>{`“${details.value.message}”`}</AppText>}
      <LoadState of={details} missing={clientText(6)} />
      {sessions.failed && <LoadState of={sessions} missing={clientText(9)} />}
      <TextButton
        text={Translation('component_key_SEND_NOTE')}
        color={ACCENT}
        disabled={!isAvailable || status.is !== 'free'}
        onPress={write}
      />
      <AppText style={[text.small, text.centred]}>
        {isAvailable ? statusLine(status, sessions) : Translation('component_key_CURRENTLY_UNAVAILABLE')}
      </AppText>
    </LoadedPage>
  );
};
