/*
 * Shows a therapist two lists loaded from the server, requests and study users, under three tabs.
 * The first two tabs are halves of the same request list, divided by whether a reply is needed,
 * and the third shows the study list. The chosen tab decides which loaded list, which rows and
 * which greeting block appear, while one shared reload serves them all. Pressing a card leads on
 * to the reply pages, and the buttons in the title bar lead to the profile, a reload and signing
 * out.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ExpertSideDashboardImage } from '@/assets/images/ProfessionalConnect/ExpertSideDashboardImage';
import { Art, Beside } from '@/components/Common/Pages';
import { useSignOut } from '@/components/Common/useSignOut';
import { LinkButton, Tap } from '@/components/Common/Tap';
import { AppText, Heading } from '@/components/Common/Text';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { Colors, inkOn, radius, space, surface, text } from '@/theme';
import { getCarConversationsListFromServer, getConversationsListFromServer } from '../Client/calls';
import { needsReply } from '../Client/status';
import { fresh, useLoaded } from '../Client/useLoaded';
import { LoadedList } from '../Conversation/LoadedPage';
import { openScope } from '../Conversation/notices';
import { ACCENT } from '../look';
import { clientText } from '../texts';
import { ExpertPage, refresh } from './ExpertPage';
import { useOwnDetails } from './ExpertProfile';
import { RequestCard, StudyCard } from './requestCards';

/**
 * The order of the keys is the order of the tabs on screen. A label with a space in it may wrap in
 * Tabs, so the wording affects the layout too.
 */
const tabs = { pending: 'NEEDS ACTION', completed: 'HISTORY', studyUsers: 'STUDY USERS' } as const;
type Tab = keyof typeof tabs;

/** A therapist's home: what waits for them, what they have answered, and the people in a study. */
export const ExpertSideDashboard = () => {
  // The profile is needed here only for the name in the greeting; the lists don't wait for it.
  const own = useOwnDetails();
  const requests = useLoaded(getConversationsListFromServer, undefined);
  const study = useLoaded(getCarConversationsListFromServer, undefined);
  const [tab, setTab] = useState<Tab>('pending');
  const { signOut, signingOut } = useSignOut();

  // Both lists are fetched again whichever tab is open, so changing tabs afterwards shows no older
  // list. The therapist's own details are asked for again only if they failed before.
  const reload = () => {
    requests.reload();
    study.reload();
    if (own.failed) own.reload();
  };
  const openProfile = () => router.push(Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_EXPERT_PROFILE);

  const name = own.value?.therapistName;
  // Without a name, as when the details failed to load, this is a plain "Hi!" with no stray space
  // before the exclamation mark.
  const greeting = own.isLoading ? 'Loading...' : `Hi${name ? ` ${name}` : ''}!`;
  // Compares two booleans, so 'pending' keeps the requests that need a reply and 'completed' keeps
  // the rest: of five requests with two unanswered, the tabs show two and three. Until the
  // requests have loaded the list is empty. On the study tab the result goes unused.
  const listed = (requests.value ?? []).filter((one) => needsReply(one) === (tab === 'pending'));

  // Holds what both lists below have in common. The shared reload stands after the spread so that
  // it replaces the one belonging to the single list. An empty list alone does not prove that
  // nothing waits, since it is also empty before loading, so NoneWaiting asks for fresh(requests)
  // as well.
  const frame = {
    of: { ...(tab === 'studyUsers' ? study : requests), reload },
    missing: clientText(9),
    waiting: 'Loading',
    above: (
      <>
        <Tabs tab={tab} onChange={setTab} />
        {tab === 'pending' && listed.length > 0 && <SomeWaiting greeting={greeting} />}
        {tab === 'pending' && listed.length === 0 && fresh(requests) && (
          <NoneWaiting greeting={greeting} onHistory={() => setTab('completed')} />
        )}
      </>
    ),
  };

  return (
    <ExpertPage
      left={{ icon: 'user', label: 'Your profile', onPress: openProfile }}
      right={[refresh(reload), { icon: 'logout', label: 'Sign out', onPress: signOut }]}
    >
      {tab === 'studyUsers' ? (
        <LoadedList {...frame} items={study.value ?? []} row={(one) => <StudyCard conversation={one} />} />
      ) : (
        <LoadedList {...frame} items={listed} row={(one, at) => <RequestCard conversation={one} at={at} />} />
      )}
      {signingOut}
    </ExpertPage>
  );
};

/**
 * Keeps no state of its own: the dashboard owns the chosen tab and gets the pressed key back
 * through onChange. The selected tab is marked both by colour and by aria-selected, so the two
 * must follow the same comparison.
 */
const Tabs = ({ tab, onChange }: { tab: Tab; onChange: (tab: Tab) => void }) => (
  <View role="tablist" style={styles.tabs}>
    {(Object.keys(tabs) as Tab[]).map((key) => (
      <Tap
        key={key}
        role="tab"
        aria-selected={key === tab}
        onPress={() => onChange(key)}
        // On a narrow phone a name of two words takes two lines; one of a single word must not.
        style={[styles.tab, tabs[key].includes(' ') && styles.wraps, key === tab && { backgroundColor: ACCENT }]}
      >
        <AppText style={[text.small, text.bold, text.centred, { color: key === tab ? Colors.WHITE : TAB_INK }]}>
          {tabs[key]}
        </AppText>
      </Tap>
    ))}
  </View>
);

/**
 * Stands above the list only while at least one request needs a reply, so its words can take a
 * list below for granted.
 */
const SomeWaiting = ({ greeting }: { greeting: string }) => (
  <>
    <Beside of={ExpertSideDashboardImage}>
      <Heading>{greeting}</Heading>
      <AppText style={[text.small, text.italic]}>Here’s your updated list of sessions!</AppText>
      <AppText style={text.small}>Click to view and commit response.</AppText>
    </Beside>
    <View>
      <LinkButton text="Click Here (Scope of Professional Connect)" onPress={() => openScope()} />
      <AppText style={text.small}>When you commit, you are requested to respond within the next one day</AppText>
    </View>
  </>
);

/**
 * Takes the place of SomeWaiting when no request needs a reply. Its link leaves the page as it is
 * and only switches the dashboard to the 'completed' tab.
 */
const NoneWaiting = ({ greeting, onHistory }: { greeting: string; onHistory: () => void }) => (
  <>
    <Art of={ExpertSideDashboardImage} />
    <Heading style={text.centred}>{greeting}</Heading>
    <AppText style={text.centred}>
      You have 0 new notes or audio messages from users. Check completed requests for any previous requests.
    </AppText>
    <View style={surface.centred}>
      <LinkButton text="PREVIOUS INTERACTIONS >" onPress={onHistory} />
    </View>
  </>
);

/**
 * The ink for tabs that are not selected, worked out once from their grey ground and the accent
 * colour. The selected tab has the accent as its ground and takes white instead.
 */
const TAB_INK = inkOn(Colors.GREY_WHITE, ACCENT);

/**
 * Tabs grow to fill the row, but only those with wraps may shrink below the width of their text,
 * which is what pushes a label of two words onto a second line.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', backgroundColor: Colors.GREY_WHITE, borderRadius: radius.l },
  tab: { flexGrow: 1, borderRadius: radius.l, paddingHorizontal: space.s },
  wraps: { flexShrink: 1 },
});
