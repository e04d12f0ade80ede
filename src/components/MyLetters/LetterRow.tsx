/*
 * Draws one letter in the list: its date, its heading with a short excerpt, and a mark if it was
 * read. The same pieces are joined into one spoken label, so that the row is heard as a single
 * button. What is missing, such as a date that can't be read, is left out of both.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { Tap } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { shortMonth } from '@/locales/shortMonth';
import type { LetterContent } from '@/state';
import { Colors, inkOn, radius, space, surface, text } from '@/theme';
import type { Look } from './looks';

interface Props {
  letter: LetterContent;
  look: Look;
  isRead: boolean;
  onPress: () => void;
}

/**
 * Counted in UTF-16 units, as slice does, and without the dots that follow.
 */
const EXCERPT = 35;

/** Ends with a whole word: a cut inside a Kannada or Hindi syllable makes another letter of it. */
const excerptOf = (words: string) => {
  // One character more is taken, so that a word ending exactly at 35 keeps the space after it and
  // stays whole. "Sometimes the hardest part is asking for help" is cut after "asking", at 36, and
  // becomes "Sometimes the hardest part is". A text with no space in that stretch keeps all 36
  // characters.
  const beginning = words.length > EXCERPT ? words.slice(0, EXCERPT + 1).replace(/\s+\S*$/, '') : words;
  // Line breaks and runs of spaces become one space, and closing marks go, so no fourth dot
  // appears. Short and empty texts get the dots too.
  return `${beginning.replace(/\s+/g, ' ').replace(/[.,:। ]+$/, '')}...`;
};

export const LetterRow = ({ letter: { createdOn, heading, text: words }, look, isRead, onPress }: Props) => {
  const date = new Date(createdOn);
  // An unreadable date gives NaN as its time, and then neither the date column nor the spoken date
  // appears.
  const isDated = !Number.isNaN(date.getTime());
  const excerpt = excerptOf(words ?? '');
  // isRead gives false for an unread letter, which the filter below drops together with an empty
  // heading.
  const name = [heading, isRead && Translation('components_MyLetters_MyLetterList_MyLettersList_4')];
  const spoken = [name.filter(Boolean).join(', '), isDated && `${date.getDate()} ${shortMonth(date)}`, excerpt];
  return (
    <Tap
      aria-label={spoken.filter(Boolean).join('. ')}
      onPress={onPress}
      style={[styles.row, { backgroundColor: look.row }]}
    >
      {isDated && (
        <View style={styles.date}>
          <AppText style={text.heading}>{date.getDate()}</AppText>
          <AppText style={[text.small, { color: inkOn(look.row, look.month) }]}>{shortMonth(date)}</AppText>
        </View>
      )}
      <View style={surface.fill}>
        <AppText style={text.bold}>{heading}</AppText>
        <AppText style={text.small}>{excerpt}</AppText>
      </View>
      <View style={styles.mark}>{isRead && <Icon name="check" size={16} color="#417b1d" />}</View>
    </Tap>
  );
};

const styles = StyleSheet.create({
  row: { ...surface.row, gap: space.s + space.xs, padding: space.s + space.xs, borderRadius: radius.m },
  date: {
    ...surface.centred,
    alignSelf: 'stretch',
    width: 44,
    paddingRight: space.s,
    borderRightWidth: 1,
    borderRightColor: Colors.LIGHT_GREY,
  },
  mark: {
    ...surface.centred,
    alignSelf: 'flex-start',
    width: 22,
    height: 22,
    borderRadius: radius.round,
    backgroundColor: Colors.WHITE,
  },
});
