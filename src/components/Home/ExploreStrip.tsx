/*
 * Turns the stored explore cards into a row of offers, with a fixed card for the little acts in
 * front. Stored cards hold only keys, so each is first matched with its catalogue entry and
 * feature. A press on an offer opens the entry, or explains that it is locked.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { LittleActsGhost } from '@/assets/images/LittleActs/LittleActsGhost';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { showAlert } from '@/state/alerts';
import { Heading } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { arrangeString } from '@/locales/placeholders';
import { nameOf, storedLabel } from '@/locales/storedLabels';
import type { ExploreItem, RootState } from '@/state';
import { Colors, space } from '@/theme';
import { CardRow } from './CardRow';
import { ExplorationCard } from './ExplorationCard';
import { findEntry, type HomeFeature } from '@/catalogue/features';
import type { HomeEntry } from '@/catalogue/entries';
import { useOpenEntry } from './HomePageCard';
import { pictureOf } from './pictures';

/**
 * Stands in the list among the real offers to mark the fixed card, and serves as that card's list
 * key too.
 */
const LITTLE_ACTS = 'LITTLE_ACTS';

/** What can be tried next, behind the small deeds that are open to everybody. */
export const ExploreStrip = ({ cards }: { cards: readonly ExploreItem[] }) => {
  // A stored card that the catalogue does not know yields an empty list and drops out: three cards
  // with one unknown give two offers.
  const offers = cards.flatMap(({ componentKey, destination }) => findEntry('offers', componentKey, destination) ?? []);
  // Without an offer the whole strip goes, the little acts card included.
  if (!offers.length) return null;
  return (
    <View style={styles.strip}>
      <Heading style={styles.heading}>{Translation('components_Home_Home_8')}</Heading>
      <CardRow
        items={[LITTLE_ACTS, ...offers] as const}
        keyOf={(one) => (one === LITTLE_ACTS ? one : one.entry.componentKey)}
      >
        {(one) => (one === LITTLE_ACTS ? <LittleActsCard /> : <OfferCard {...one} />)}
      </CardRow>
    </View>
  );
};

const LittleActsCard = () => (
  <ExplorationCard
    componentName={Translation('components_LittleActs_LittleActsIntro_LittleActsIntro_4')}
    componentLevelName={Translation('components_LittleActs_LittleActsIntro_LittleActsIntro_1')}
    picture={LittleActsGhost}
    themeColor={Colors.ORANGE_ICE}
    onPress={() => router.push(Scenes.LITTLE_ACTS)}
  />
);

/** The stored card may be older than the level's lock, so the lock is read where it is kept. */
const OfferCard = ({ entry, feature }: { entry: HomeEntry; feature: HomeFeature }) => {
  const openEntry = useOpenEntry();
  // A feature without an isLocked check counts as open. As this is a selector, the card changes by
  // itself once the level is unlocked.
  const locked = useSelector((tree: RootState) => feature.isLocked?.(entry, tree) ?? false);
  const name = nameOf(entry);
  const sayLocked = () => showAlert({ title: arrangeString(Translation('components_Home_ExploreCard_locked'), name) });
  // An entry's own tile colour wins over its feature's. The card stays pressable when locked, so
  // the press chooses between the notice and openEntry, which also takes a barrier into the
  // person's selection before it navigates.
  return (
    <ExplorationCard
      componentName={storedLabel(feature.name)}
      componentLevelName={name}
      picture={pictureOf(entry, feature, 'explore')}
      themeColor={entry.tile ?? feature.tile}
      locked={locked}
      onPress={() => (locked ? sayLocked() : openEntry(entry))}
    />
  );
};

const styles = StyleSheet.create({
  strip: { gap: space.s },
  heading: { paddingHorizontal: space.l },
});
