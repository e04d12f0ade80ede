/*
 * Shows therapists their own record, first laid out as users would see it and then as a plain list
 * of details. useOwnDetails takes the id from the login state and loads the record, and
 * ExpertProfile draws Profile only once there is a value. The link in Profile passes that loaded
 * record on as a navigation parameter, so ExpertUpdateProfile fetches nothing and shows it as it
 * was at the press.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { TherapistDetails } from '@/backend/protocol';
import { ScrollPage } from '@/components/Common/Screen';
import { LinkButton } from '@/components/Common/Tap';
import { AppText, Heading } from '@/components/Common/Text';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import type { RootState } from '@/state';
import { surface, text } from '@/theme';
import { getDetailedDataForTherapist } from '../Client/calls';
import { useLoaded } from '../Client/useLoaded';
import { LoadedPage, LoadState } from '../Conversation/LoadedPage';
import { Notice } from '../Conversation/notices';
import { look } from '../look';
import { clientText } from '../texts';
import { TherapistPhoto } from '../TherapistPhoto';
import { ExpertPage } from './ExpertPage';

/** The record of the therapist who is signed in. */
export const useOwnDetails = () =>
  useLoaded(
    getDetailedDataForTherapist,
    useSelector((state: RootState) => state.currentUserState.loginState.userInfo.id) ?? null,
    'once',
  );

/**
 * Takes one string as its child, so a value of another type has to be turned into text first.
 */
const Fact = ({ label, children }: { label: string; children: string }) => (
  <View>
    <AppText style={text.bold}>{label}</AppText>
    <AppText>{children}</AppText>
  </View>
);

/**
 * The load state stands above the profile and not in its place, so a value that is still held
 * stays in view beside a spinner or a failure.
 */
export const ExpertProfile = () => {
  const own = useOwnDetails();
  return (
    <ExpertPage>
      <LoadedPage onPull={own.reload}>
        <LoadState of={own} missing={clientText(6)} waiting="Loading" />
        {own.value && <Profile therapist={own.value} />}
      </LoadedPage>
    </ExpertPage>
  );
};

/**
 * Qualification, affiliation and expertise are joined by line breaks after the empty ones are
 * dropped, so a record without an affiliation gives two lines and no gap between them.
 */
const Profile = ({ therapist }: { therapist: TherapistDetails }) => (
  <>
    <AppText>
      Hi {therapist.therapistName}, here is your detailed profile view that would be visible to the users.
    </AppText>
    <View style={[look.panel, look.stack, surface.centred]}>
      <TherapistPhoto photo={therapist.photo} size={96} />
      <Heading style={text.centred}>{therapist.therapistName}</Heading>
      <AppText style={[text.small, text.centred]}>
        {[therapist.qualification, therapist.affiliation, therapist.expertise].filter(Boolean).join('\n')}
      </AppText>
    </View>
    {therapist.message ? <AppText style={[text.italic, text.centred]}>“{therapist.message}”</AppText> : null}
    <Fact label="Language Spoken">{therapist.languages}</Fact>
    <Heading>EXPERIENCE</Heading>
    <AppText>{therapist.expertise}</AppText>
    <Fact label="Years in the profession">{therapist.experience}</Fact>
    <Fact label="Past work Affiliation">{therapist.affiliation}</Fact>
    <LinkButton
      text="Your details"
      onPress={() =>
        router.push(Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_UPDATE_EXPERT_PROFILE, {
          therapistCurrentDetails: therapist,
        })
      }
    />
  </>
);

/** Only to be read: the backend has no call that changes a therapist's record. */
export const ExpertUpdateProfile = ({
  therapistCurrentDetails: own,
}: {
  /**
   * Has to come with the navigation, as its fields are read at the first render with no load state
   * to stand in for them.
   */
  therapistCurrentDetails: TherapistDetails;
}) => (
  <ScrollPage contentContainerStyle={look.page}>
    <View style={[look.panel, surface.centred]}>
      <TherapistPhoto photo={own.photo} size={140} />
    </View>
    <Fact label="Name">{own.therapistName}</Fact>
    <Fact label="Professional Qualification">{own.qualification}</Fact>
    <Fact label="Type of Expert">{own.designation}</Fact>
    <Notice>These details cannot be changed in the app.</Notice>
  </ScrollPage>
);
