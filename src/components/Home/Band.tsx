import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { beginFeature } from '@/catalogue/startCards';
import { router } from '@/navigation/router';
import { Gradient } from '@/components/Common/Gradient';
import { Heading } from '@/components/Common/Text';
import { storedLabel } from '@/locales/storedLabels';
import { type HomeSectionHeader, type HomeSectionItem, type HomeState } from '@/state';
import { Colors, inkOn, space } from '@/theme';
import { CardRow } from './CardRow';
import { featureList, findEntry, homeFeatures, type HomeFeature } from '@/catalogue/features';
import { HomePageCard } from './HomePageCard';
import { SuggestionsCard } from './SuggestionsCard';

/** Their own pages lead to what no card in their bands does: the person's crisis plan, and the other modules. */
const hubs: readonly HomeFeature[] = [homeFeatures.crisis, homeFeatures.selfHelp];

/** What the person has begun of one feature. */
const FeatureBand = ({
  feature,
  colors,
  home,
}: {
  feature: HomeFeature;
  colors: readonly string[];
  home: HomeState;
}) => {
  const entries = feature.opened(home).flatMap(({ componentKey }) => findEntry('entries', componentKey)?.entry ?? []);
  return (
    <Gradient colors={colors} style={styles.band}>
      <Heading style={[styles.heading, { color: inkOn(colors[0] ?? Colors.WHITE, Colors.GREY_24) }]}>
        {storedLabel(feature.headingLabel)}
      </Heading>
      {entries.length > 0 && (
        <CardRow items={entries} keyOf={({ componentKey }) => componentKey}>
          {(entry) => <HomePageCard entry={entry} feature={feature} />}
        </CardRow>
      )}
      {/* Whoever looked in and left again finds the way back here: the feature is suggested no more. */}
      {(entries.length === 0 || hubs.includes(feature)) && (
        <View style={styles.cards}>
          <SuggestionsCard feature={feature} color={Colors.WHITE} onPress={() => router.push(feature.card)} />
        </View>
      )}
    </Gradient>
  );
};

const Suggestions = ({ cards }: { cards: readonly HomeSectionItem[] }) => {
  const dispatch = useDispatch();
  if (!cards.length) return null;
  const begin = (card: HomeSectionItem) => {
    beginFeature(card, dispatch);
    router.push(card.goto);
  };
  return (
    <View style={styles.cards}>
      <Heading>{storedLabel('Our suggestions for you')}</Heading>
      {cards.map((card) => {
        const feature = featureList.find((one) => one.card === card.componentKey);
        if (!feature) return null;
        return (
          <SuggestionsCard
            key={card.componentKey}
            feature={feature}
            color={card.sectionHeaderRepresentative?.colors[0] ?? Colors.WHITE}
            onPress={() => begin(card)}
          />
        );
      })}
    </View>
  );
};

/** One heading with its cards: a feature's band, or what is still suggested. */
export const Band = ({ heading, home }: { heading: HomeSectionHeader; home: HomeState }) => {
  const feature = featureList.find((one) => one.heading === heading.itemSection);
  if (feature) return <FeatureBand feature={feature} colors={heading.colors} home={home} />;
  // The bands of two phones are joined, while the suggestions come from one of them.
  const hasBand = ({ sectionHeaderRepresentative: own }: HomeSectionItem) =>
    home.homeSectionHeaders.some(({ itemSection }) => itemSection === own?.itemSection);
  return <Suggestions cards={home.inActiveSection.InActiveCards.filter((card) => !hasBand(card))} />;
};

const styles = StyleSheet.create({
  band: { paddingVertical: space.l, gap: space.s },
  heading: { paddingHorizontal: space.l },
  cards: { gap: space.m, paddingHorizontal: space.l },
});
