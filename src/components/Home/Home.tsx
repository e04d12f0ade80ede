/*
 * Builds the start page from the stored home state. On the way it offers that state to the
 * catalogue's functions, which may add explore cards; the changed state then comes back through
 * the selector and redraws the strip and the bands. Greeting, help and next step are drawn at
 * once, and the longer rows follow in a second pass.
 */
import { use, useDeferredValue, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { HelpNow } from '@/components/Common/HelpNow';
import { ScrollPage } from '@/components/Common/Screen';
import { Tap } from '@/components/Common/Tap';
import { AppText, Heading } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { nameOf } from '@/locales/storedLabels';
import type { RootState } from '@/state';
import { telemetryContext } from '@/telemetry';
import { Colors, space, surface, text } from '@/theme';
import { Band } from './Band';
import {
  AddBarrierCardsToExplore,
  AddCrisisCardsToExplore,
  AddSelfDiscoveryCardstoExplore,
  AddSelfHelpToExplore,
} from '@/catalogue/explore';
import { ExploreStrip } from './ExploreStrip';
import { findEntry, nextStep } from '@/catalogue/features';
import { HomePageCard } from './HomePageCard';
import { OutdatedPrompt } from './OutdatedPrompt';
import { resourcesData } from './Resources/resources';
import { ResourceShelf } from './Resources/ResourceShelf';

/** Keeps the strip in step with what has been opened. It comes to rest, as adding what is there changes nothing. */
const useExploreCards = () => {
  const dispatch = useDispatch();
  const home = useSelector((tree: RootState) => tree.currentHomeScreenState);
  const selfDiscovery = useSelector((tree: RootState) => tree.selfDiscoveryState);
  // All four calls get the home of this render, so none sees what an earlier one has just
  // dispatched. A change to home runs the effect again, which is why each of them must leave alone
  // what is already there; otherwise this would loop.
  useEffect(() => {
    AddBarrierCardsToExplore(home, dispatch);
    AddSelfDiscoveryCardstoExplore(selfDiscovery, home, dispatch);
    AddCrisisCardsToExplore(home, dispatch);
    AddSelfHelpToExplore(home, dispatch, nameOf);
  }, [home, selfDiscovery, dispatch]);
  return home;
};

/**
 * The one entry that nextStep picks from the whole state, as a wide card. Nothing is drawn, not
 * even the heading, when there is no such entry or the catalogue does not know its key.
 */
const NextStep = () => {
  const entry = useSelector(nextStep);
  // The match holds both the entry and its feature, which are spread into HomePageCard below.
  const found = entry && findEntry('entries', entry.componentKey);
  if (!found) return null;
  return (
    <View style={styles.next}>
      <Heading>{Translation('components_Home_Home_next')}</Heading>
      <HomePageCard wide {...found} />
    </View>
  );
};

export const Home = () => {
  const telemetry = use(telemetryContext);
  const home = useExploreCards();
  // The top of the page shows first; what lies below it is drawn piece by piece right after.
  const isBelowDue = useDeferredValue(true, false);
  // Counted when the page mounts, not at each redraw; a new telemetry value in the context would
  // count it again.
  useEffect(() => telemetry.trackEvent({ name: 'Home Page Visited' }), [telemetry]);

  // The bands follow the stored order of the headings and are keyed by itemSection, so no two
  // headings may share one. Band itself decides whether a heading becomes a feature's band or the
  // suggestions.
  return (
    <ScrollPage contentContainerStyle={styles.page}>
      <OutdatedPrompt />
      <Greeting />
      <View style={styles.help}>
        <HelpNow />
      </View>
      <NextStep />
      {isBelowDue && (
        <>
          <ExploreStrip cards={home.exploreSection.ExploreCards} />
          {home.homeSectionHeaders.map((heading) => (
            <Band key={heading.itemSection} heading={heading} home={home} />
          ))}
          <Resources />
        </>
      )}
    </ScrollPage>
  );
};

const Greeting = () => (
  <View style={styles.greeting}>
    <Heading style={text.title}>{Translation('component_key_HI_FRIEND')}</Heading>
    <AppText style={{ color: Colors.DARK_GREY }}>{Translation('components_Home_Home_welcome')}</AppText>
  </View>
);

/**
 * The shelf gets the full resource list in a row, and the link beside the heading leads to the
 * page for it.
 */
const Resources = () => (
  <View style={styles.resources}>
    <View style={styles.resourcesTop}>
      <Heading style={surface.fill}>{Translation('components_AppNavigator_AppNavigator_76')}</Heading>
      <Tap role="link" onPress={() => router.push(Scenes.RESOURCES)}>
        <AppText style={styles.link}>{Translation('components_MySpace_PracticeUnits_PracticeUnits_2')}</AppText>
      </Tap>
    </View>
    <ResourceShelf as="row" resources={resourcesData} />
  </View>
);

/**
 * The page sets no padding at the sides, so each section brings its own. That lets card rows
 * scroll to the screen's edge and the grey ground of the resources span the full width.
 */
const styles = StyleSheet.create({
  help: { paddingHorizontal: space.l },
  page: { paddingTop: space.l, gap: space.xl },
  greeting: { paddingHorizontal: space.l, gap: space.xs },
  next: { paddingHorizontal: space.l, gap: space.m },
  resources: { gap: space.m, paddingTop: space.l, paddingBottom: space.xl, backgroundColor: Colors.WHITE_SMOKE },
  resourcesTop: { flexDirection: 'row', alignItems: 'center', gap: space.m, paddingHorizontal: space.l },
  link: { textDecorationLine: 'underline' },
});
