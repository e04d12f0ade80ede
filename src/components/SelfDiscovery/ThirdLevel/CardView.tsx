/*
 * Draws one card of the third level from a fixed table of texts, in one of two forms. A locked
 * card is a single tappable area with a lock, while an open one is a plain box in which only the
 * button reacts. Both forms share the same block of words and call the same onPress.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { Tap, TextButton } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import type { Level3Card } from '@/state';
import { Colors, Themes, space, surface, text } from '@/theme';

const textOf = numberedTexts('components_SelfDiscovery_Levels_ThirdLevel_Home_data_');

interface CardTexts {
  title: string;
  /** What it is about, then how long it is. */
  details: readonly string[];
  button: string;
}

/**
 * Keyed by every Level3Card, so a new kind of card does not compile until it has texts here.
 */
export const cardTexts: Record<Level3Card, CardTexts> = {
  lowCard: { title: textOf(4), details: [textOf(5), textOf(13)], button: textOf(6) },
  anxiousCard: { title: textOf(1), details: [textOf(2), textOf(12)], button: textOf(3) },
  functioningCard: { title: textOf(7), details: [textOf(14)], button: textOf(8) },
  result: { title: textOf(9), details: [textOf(10)], button: textOf(11) },
};

interface Props {
  card: Level3Card;
  /**
   * Takes precedence over again: a locked card shows no button, whatever was answered before.
   */
  locked: boolean;
  /** Answered before, so that its button begins it anew. */
  again: boolean;
  /**
   * Called for locked and open cards alike, so the caller has to tell the two apart.
   */
  onPress: () => void;
}

/** A step of the level. A locked one can be tapped anywhere, to learn what comes first. */
export const CardView = ({ card, locked, again, onPress }: Props) => {
  const { title, details, button } = cardTexts[card];
  // The text for beginning anew is the same on every card, which is why the button's label below
  // adds the title.
  const action = again ? Translation('components_SelfDiscovery_Levels_ThirdLevel_Home_Home_1') : button;
  // Each detail serves as its own key, so the details of one card must differ from each other.
  const words = (
    <View style={styles.words}>
      <AppText style={text.subheading}>{title}</AppText>
      {details.map((detail) => (
        <AppText key={detail} style={text.small}>
          {detail}
        </AppText>
      ))}
    </View>
  );
  // The label joins title, locked state and details into one sentence-like text, because the lock
  // is otherwise shown only as an icon.
  if (locked) {
    return (
      <Tap
        aria-label={[`${title}, ${Translation('component_key_LOCKED')}`, ...details].join('. ')}
        onPress={onPress}
        style={[surface.card, styles.card, styles.locked]}
      >
        {words}
        <Icon name="lock" size={22} color={Colors.DARK_GREY} />
      </Tap>
    );
  }
  return (
    <View style={[surface.card, styles.card]}>
      {words}
      <TextButton
        text={action}
        label={`${action}, ${title}`}
        color={Themes.SELF_DISCOVERY.MAIN_COLOR}
        outlined={again}
        onPress={onPress}
      />
    </View>
  );
};

/**
 * The words start from a width of 120 and the row may wrap, so a button that does not fit beside
 * them moves below. The locked style must come last in the list to take away the card's shadow.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: space.m },
  locked: { backgroundColor: Colors.WHITE_SMOKE, shadowOpacity: 0, elevation: 0 },
  words: { flexGrow: 1, flexShrink: 1, flexBasis: 120, gap: space.xs },
});
