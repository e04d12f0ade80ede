import { StyleSheet, View } from 'react-native';
import { Picture, type Drawing } from '@/components/Common/Picture';
import { Tap } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { Colors, inkOn, radius, space, surface, text } from '@/theme';

interface Props {
  cardTitle: string;
  cardDescription: string;
  icon: Drawing;
  cardColor: string;
  onPress: () => void;
}

/** The text is marked bold from end to end, which would outshout the title. */
const MARKUP = /<[^>]+>/g;

/** A feature that the person has not begun yet. */
export const SuggestionsCard = ({ cardTitle, cardDescription, icon, cardColor, onPress }: Props) => {
  const ink = inkOn(cardColor, Colors.GREY_24);
  return (
    <Tap aria-label={cardTitle} onPress={onPress} style={[styles.card, { backgroundColor: cardColor }]}>
      <View style={[surface.fill, styles.words]}>
        <AppText style={[text.heading, { color: ink }]}>{cardTitle}</AppText>
        <AppText style={{ color: ink }}>{cardDescription.replace(MARKUP, '')}</AppText>
      </View>
      <Picture of={icon} screen="SuggestionCard" line={51} style={styles.picture} />
    </Tap>
  );
};

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: space.m, borderRadius: radius.l, padding: space.l },
  words: { gap: space.s },
  picture: { width: 76, height: 76, transform: [{ rotate: '-8deg' }] },
});
