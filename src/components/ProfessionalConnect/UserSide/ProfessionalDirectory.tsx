/*
 * Lists the therapists of the panel and lets the member start a voice message to one of them. Each
 * row hands its whole therapist to `speakTo`, which either opens the recording page or explains
 * that this therapist cannot be reached now. Loading, failure and an empty panel are shown below
 * the heading.
 */
import { View } from 'react-native';
import type { Therapist } from '@/backend/protocol';
import { LinkButton } from '@/components/Common/Tap';
import { AppText, Heading } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { showAlert } from '@/state/alerts';
import { Colors, inkOn, surface, text } from '@/theme';
import { getAllTherapistData } from '../Client/calls';
import { useLoaded } from '../Client/useLoaded';
import { LoadedPage, LoadState } from '../Conversation/LoadedPage';
import { Notice } from '../Conversation/notices';
import { look } from '../look';
import { clientText, readyText, sessionData } from '../texts';
import { TherapistPhoto } from '../TherapistPhoto';

/**
 * One wording for both the row and the title of the alert, looked up once when the module loads.
 */
const UNAVAILABLE = Translation('component_key_CURRENTLY_UNAVAILABLE');

/**
 * The link in a row stays active for an unavailable therapist too, so this check is what keeps
 * such a therapist from the recording page. The tap is answered with a reason instead of doing
 * nothing.
 */
function speakTo(partialTherapistData: Therapist) {
  if (partialTherapistData.isAvailable) {
    return router.push(Scenes.PROFESSIONAL_CONNECT_USER_SIDE_AUDIO_RECORD_SCREEN, { partialTherapistData });
  }
  showAlert({
    title: UNAVAILABLE,
    message: Translation('components_ProfessionalConnect_ProfessionalDirectory_data_2'),
  });
}

export const ProfessionalDirectory = () => {
  // Until the list arrives `value` is undefined, so neither rows nor the notice for an empty panel
  // are drawn; only a loaded list of length 0 brings up that notice.
  const panel = useLoaded(getAllTherapistData, undefined);
  return (
    <LoadedPage onPull={panel.reload}>
      <Heading>{sessionData(8)}</Heading>
      <AppText style={text.small}>{sessionData(9)}</AppText>
      {panel.value?.map((therapist) => (
        <View key={therapist.id} style={[look.panel, look.row]}>
          <TherapistPhoto photo={therapist.photo} size={64} />
          <View style={surface.fill}>
            <AppText style={text.bold}>{therapist.therapistName}</AppText>
            <AppText style={text.small}>{therapist.designation}</AppText>
            {!therapist.isAvailable && (
              <AppText style={[text.small, { color: inkOn(Colors.ALICE_BLUE, Colors.MAGENTA_RED) }]}>
                {UNAVAILABLE}
              </AppText>
            )}
            <LinkButton text={readyText(2)} ground={Colors.ALICE_BLUE} onPress={() => speakTo(therapist)} />
          </View>
        </View>
      ))}
      {panel.value?.length === 0 && <Notice>{Translation('connect_no_therapist')}</Notice>}
      <LoadState of={panel} missing={clientText(5)} />
    </LoadedPage>
  );
};
