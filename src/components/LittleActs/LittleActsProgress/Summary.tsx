/*
 * Draws the month's summary over two background pictures that stay in place while the content
 * scrolls. An empty `leastPerformed` counts as nothing picked, as it does in `pick`, and the page
 * then offers a way back to the cards. Otherwise it shows the level with its badge, followed by
 * four tiles, which `tilesOf` describes as data and one loop draws. Nothing here changes the
 * month; it is read from the `acts` passed in.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  Bg_Bottom,
  Bg_Top,
  Lil_Acts_Average,
  Lil_Acts_Least_Performed,
  Lil_Acts_Most_Performed,
  Lil_Acts_Total_Counts,
  No_Activity_1,
  No_Activity_2,
} from '@/assets/images/LittleActs/pages';
import { Art, Paragraph } from '@/components/Common/Pages';
import { Picture } from '@/components/Common/Picture';
import { TextButton } from '@/components/Common/Tap';
import { AppText, Heading } from '@/components/Common/Text';
import type { LittleActsGroup, LittleActsState } from '@/state';
import { Colors, inkOn, space, surface, text } from '@/theme';
import { levelOf } from './levels';
import { beginningOf, levelName, says, wordsOf } from './texts';

const screen = 'LittleActsProgress';
/**
 * Works the colour out for a white ground. Text that lies straight on the cream page would need
 * that colour as its ground instead.
 */
const inked = (color: string) => ({ color: inkOn(Colors.WHITE, color) });

const NothingPicked = ({ onChoose }: { onChoose: () => void }) => (
  <View style={styles.card}>
    <Heading style={[text.centred, inked('#CF60A3')]}>{says(18)}</Heading>
    <View style={surface.row}>
      <Picture of={No_Activity_1} screen={screen} line={496} style={styles.half} />
      <Picture of={No_Activity_2} screen={screen} line={496} style={styles.half} />
    </View>
    <Paragraph>{says(19)}</Paragraph>
    <TextButton text={says(20)} color={Colors.ORANGE} onPress={onChoose} />
  </View>
);

/**
 * For a level outside one to nine `levelOf` gives no `praise`, so the heading and the closing text
 * drop out, while the badge and the level's name stay.
 */
const Level = ({ levelNumber }: { levelNumber: number }) => {
  const { badge, praise } = levelOf(levelNumber);
  return (
    <View style={styles.card}>
      {praise && <Heading style={[text.title, text.centred, inked(praise.color)]}>{praise.topHeading}</Heading>}
      <AppText style={[text.bold, text.centred]}>{says(16)}</AppText>
      <Art of={badge} line={165} />
      <AppText style={[text.heading, text.centred, inked('#A96FFF')]}>{levelName(levelNumber)}</AppText>
      {praise && <AppText style={[text.bold, text.centred]}>{praise.text}</AppText>}
    </View>
  );
};

/**
 * Gives the second and third line of a tile. A group counted 4 times gives "+4" and its words, cut
 * after 15 when there are more. Without a group it gives "+0" and a fixed text, so the tile still
 * has all its lines.
 */
const about = (group?: LittleActsGroup) =>
  group ? [`+${group.countValue}`, beginningOf(wordsOf(group)) ?? wordsOf(group)] : ['+0', says(13)];

/**
 * Each entry needs three `lines`, because the loop takes them apart by position: coloured heading,
 * bold, small. `color` is the React key as well, so it must differ from tile to tile. What
 * remains, `of` and `line`, is spread into `Picture`. Of the most and least performed groups just
 * the first is shown. With activities picked but a total of 0, texts 12 and 14 stand in for 10 and
 * 11.
 */
const tilesOf = ({ totalCounts, averageCount, mostPerformed, leastPerformed }: LittleActsState) => [
  { of: Lil_Acts_Total_Counts, line: 540, color: '#FF435B', lines: [totalCounts, says(6), says(7)] },
  { of: Lil_Acts_Average, line: 556, color: '#E15E9A', lines: [`+${averageCount}`, says(8), says(9)] },
  {
    of: Lil_Acts_Most_Performed,
    line: 572,
    color: '#9E85E6',
    lines: [says(totalCounts ? 10 : 12), ...about(mostPerformed[0])],
  },
  {
    of: Lil_Acts_Least_Performed,
    line: 615,
    color: '#00A99D',
    lines: [says(totalCounts ? 11 : 14), ...about(leastPerformed[0])],
  },
];

/** The month so far: the level with its badge, and four figures. */
export const Summary = ({ acts, onChoose }: { acts: LittleActsState; onChoose: () => void }) => (
  <View style={styles.ground}>
    <Picture of={Bg_Top} screen={screen} line={469} style={[styles.scenery, styles.sky]} />
    <Picture of={Bg_Bottom} screen={screen} line={477} style={[styles.scenery, styles.hills]} />
    <ScrollView contentContainerStyle={styles.page}>
      {acts.leastPerformed.length === 0 ? (
        <NothingPicked onChoose={onChoose} />
      ) : (
        <>
          <Level levelNumber={acts.levelNumber} />
          <View style={styles.rule} />
          <Heading>{says(5)}</Heading>
          {tilesOf(acts).map(({ color, lines: [first, second, third], ...drawing }) => (
            <View key={color} accessible style={styles.tile}>
              <Picture {...drawing} screen={screen} style={styles.sign} />
              <View style={surface.fill}>
                <AppText style={[text.heading, inked(color)]}>{first}</AppText>
                <AppText style={text.bold}>{second}</AppText>
                <AppText style={text.small}>{third}</AppText>
              </View>
            </View>
          ))}
        </>
      )}
    </ScrollView>
  </View>
);

/**
 * The scenery spans the full width at a ratio of 3, so a page 360 wide gets pictures 120 high.
 * Being absolute, they take no room from the ScrollView, which is drawn after them and so lies on
 * top.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: Colors.CREAM_MW },
  scenery: { position: 'absolute', width: '100%', aspectRatio: 3 },
  sky: { top: 0 },
  hills: { bottom: 0 },
  page: { padding: space.l, paddingTop: space.xl + space.m, gap: space.m },
  card: { ...surface.card, gap: space.s },
  half: { flex: 1, height: 140 },
  rule: { borderWidth: 0.5, borderStyle: 'dashed', borderColor: Colors.LIGHT_GREY },
  tile: { ...surface.card, ...surface.row, gap: space.m },
  sign: { width: 56, height: 56 },
});
