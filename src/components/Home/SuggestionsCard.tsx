/*
 * Draws a suggested feature as a coloured card with its title, its description and a slightly
 * tilted picture; the caller picks the colour and what a tap does.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/Common/Picture';
import { Tap } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { storedLabel } from '@/locales/storedLabels';
import { Colors, inkOn, radius, space, surface, text } from '@/theme';
import type { HomeFeature } from '@/catalogue/features';
import { featurePictures } from './pictures';

interface Props {
  feature: HomeFeature;
  color: string;
  onPress: () => void;
}

/** The text is marked bold from end to end, which would outshout the title. */
const MARKUP = /<[^>]+>/g;

/** A feature of which the person has opened nothing yet. */
export const SuggestionsCard = ({ feature, color, onPress }: Props) => {
  const title = storedLabel(feature.cardLabel);
  // Replacing each tag with nothing keeps the words between them. It happens before the aria-label
  // is put together, so the tags stay out of that as well.
  const about = storedLabel(feature.description).replace(MARKUP, '');
  // Worked out from the card's own colour, so the text is fitted to whichever background the
  // caller passes; title and description share it.
  const ink = inkOn(color, Colors.GREY_24);
  return (
    <Tap aria-label={`${title}. ${about}`} onPress={onPress} style={[styles.card, { backgroundColor: color }]}>
      <View style={[surface.fill, styles.words]}>
        <AppText style={[text.heading, { color: ink }]}>{title}</AppText>
        <AppText style={{ color: ink }}>{about}</AppText>
      </View>
      <Picture of={featurePictures[feature.card].card} screen="SuggestionCard" line={51} style={styles.picture} />
    </Tap>
  );
};

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: space.m, borderRadius: radius.l, padding: space.l },
  words: { gap: space.s },
  picture: { width: 76, height: 76, transform: [{ rotate: '-8deg' }] },
});
