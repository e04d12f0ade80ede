/*
 * Lists the person's activities as rows that can be marked by tapping, with one fixed row after
 * them. The names come from the store, but each row keeps its own count of taps, so marking one
 * leaves the others alone. A link above the rows leads back to the beginning of the barrier.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HtmlText } from '@/components/Common/HtmlText';
import { LinkButton, Tap } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { Colors, Themes, inkOn, radius, space, surface, text } from '@/theme';
import { BarrierPages } from '../Pages/BarrierPages';
import { useActivities } from './activities';

const words = numberedTexts('components_BreakingBarriers_BarrierSixteen_BarrierSixteenActivity_data_');

/** Each tap moves a row on to the next of these. The word says it too, for whoever can't tell the colours apart. */
const marks = [
  { color: Colors.GREY, word: '' },
  { color: Colors.SUNSHADE, word: words(4) },
  { color: Colors.MAGENTA_RED, word: words(5) },
];

/**
 * The word is added to the spoken label as well as to the row. Without a mark the label is the
 * bare name, with no comma left hanging.
 */
const Row = ({ name, ground }: { name: string; ground: string }) => {
  // The count only grows, and the remainder picks the mark. With three marks, the fourth tap gives
  // 4 % 3 = 1, the same as the first, and the third tap clears the row. The index therefore stays
  // within the list.
  const [taps, setTaps] = useState(0);
  const { color, word } = marks[taps % marks.length]!;
  return (
    <Tap
      aria-label={word ? `${name}, ${word}` : name}
      onPress={() => setTaps(taps + 1)}
      style={[styles.row, { backgroundColor: ground }]}
    >
      <AppText style={styles.name}>{name}</AppText>
      {word !== '' && <AppText style={[text.small, { color: inkOn(ground, color) }]}>{word}</AppText>}
      <View style={[styles.dot, { backgroundColor: color }]} />
    </Tap>
  );
};

/**
 * Going back alone could show a screen that still has its state, such as the intro with its count
 * of added activities at five. Replacing it afterwards opens a fresh one, which asks from the
 * first activity again.
 */
const startAgain = () => {
  router.popTo(Scenes.BARRIER_SIXTEEN);
  router.replace(Scenes.BARRIER_SIXTEEN);
};

/** The person's five activities and, beneath them, the one that was left out. The marks are not kept. */
export const BarrierSixteenActivity = () => {
  const { activities } = useActivities();
  // The position serves as key because the list has a fixed length and order, while two activities
  // may have the same text.
  const page = (
    <>
      <HtmlText html={words(2)} />
      <View style={styles.rows}>
        <LinkButton aside text={words(1)} color={Colors.MALIBU_BLUE} onPress={startAgain} />
        {activities.map((name, at) => (
          <Row key={at} name={name} ground={Colors.WHITE_SMOKE} />
        ))}
        <Row name={words(3)} ground={Themes.BREAKING_BARRIERS.PALE_COLOR} />
      </View>
    </>
  );
  return <BarrierPages fromTop pages={[page]} next={{ push: Scenes.BARRIER_SIXTEEN_THIRD }} />;
};

const styles = StyleSheet.create({
  rows: { gap: space.s },
  row: { ...surface.row, gap: space.s, borderRadius: radius.m, paddingHorizontal: space.m, paddingVertical: space.s },
  name: { flex: 1, minWidth: 0 },
  dot: { width: 24, height: 24, borderRadius: 12 },
});
