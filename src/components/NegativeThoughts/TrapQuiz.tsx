/*
 * Builds seven quiz items, each a small story that ends in a thought, all sharing one set of tiles
 * made from the traps. The examples name their trap by its key, while the tiles go by the label,
 * so the right tile is looked up once as the module loads. MarkedQuiz then gets the finished
 * items, the question and the two replies.
 */
import { StyleSheet, View } from 'react-native';
import { Italic, Panel, Paragraph } from '@/components/Common/Pages';
import { AppText, Heading } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { space, surface, text } from '@/theme';
import { MarkedQuiz, type QuizItem } from './MarkedQuiz';
import { PALE } from './NegativeThoughts';
import { traps, type ThoughtTrapKey } from './traps';

const words = numberedTexts('components_NegativeThoughts_NTLevel3_NTUnit7_ThoughtTrapQuestions_ThoughtTrapData_');
const said = numberedTexts('components_NegativeThoughts_NTLevel3_NTUnit7_ThoughtTrapAnswers_ThoughtTrapAnswers_');

/**
 * The number shown beside a header comes from the place in this list, not from the text numbers.
 * Each of the seven traps occurs once, and the type admits no key that the traps do not have.
 */
const examples: { header: string; situation: string; thought: string; trap: ThoughtTrapKey }[] = [
  { header: words(1), situation: words(3), thought: words(2), trap: 'twoBoxes' },
  { header: words(21), situation: words(5), thought: words(4), trap: 'meMyI' },
  { header: words(6), situation: words(8), thought: words(7), trap: 'guessWork' },
  { header: words(22), situation: words(10), thought: words(9), trap: 'absolutely' },
  { header: words(23), situation: words(13), thought: words(12), trap: 'max' },
  { header: words(24), situation: words(16), thought: words(15), trap: 'badLabels' },
  { header: words(17), situation: words(19), thought: words(18), trap: 'should' },
];

/**
 * The key has to come after the spread to replace the trap's own. The tile for 'twoBoxes' ends up
 * with the key "Two Boxes" and keeps 'twoBoxes' under trap.
 */
const tiles = traps.map((trap) => ({ ...trap, key: trap.label, trap: trap.key }));

/**
 * Must stand above the items: their stories are created while the module loads and read the style
 * right then.
 */
const styles = StyleSheet.create({ header: { ...surface.row, gap: space.s } });

/**
 * For the second example, 'meMyI' finds the tile with the key "Me My I", and the corner counts 2
 * of 7.
 */
const items = examples.map(({ header, situation, thought, trap }, at): QuizItem => ({
  story: (
    <Panel color={PALE}>
      <View style={styles.header}>
        <Heading style={surface.fill}>{header}</Heading>
        <AppText style={text.small}>{`${at + 1} ${Translation('component_key_OF')} ${examples.length}`}</AppText>
      </View>
      <Paragraph align="left">
        {situation} <Italic>{thought}</Italic>
      </Paragraph>
    </Panel>
  ),
  tiles,
  right: tiles.find((tile) => tile.trap === trap)!,
}));

/** Seven people, and the trap that each has fallen into. */
export const ThoughtTrapQuestions = () => (
  <MarkedQuiz items={items} question={said(9)} ifRight={said(12)} ifWrong={said(13)} statement="ThoughtTrap" />
);
