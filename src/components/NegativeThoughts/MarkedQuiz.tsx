import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { Pages, Paragraph, Bold, type Page, type Step } from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { arrangeString } from '@/locales/placeholders';
import { Colors, space, surface, text } from '@/theme';
import { PALE, negativeThoughtsModule } from './NegativeThoughts';
import type { NTReportOutcome } from './ReportCard';
import { Tiles, type Tile } from './Tiles';

export interface QuizItem {
  story: ReactNode;
  /** Under the keys by which the tree keeps a pick. */
  tiles: readonly Tile[];
  right: Tile;
}

interface Props extends NTReportOutcome {
  items: readonly QuizItem[];
  question: string;
  /** What is said to a pick; both may hold a place open for the right answer. */
  ifRight: string;
  ifWrong: string;
}

/** The pick on the item in sight, and those that Next has confirmed. */
type Values = { picked?: string; picks: readonly string[] };

const RIGHT = Translation('components_NegativeThoughts_NTLevel3_NTUnit7_ThoughtTrapAnswers_ThoughtTrapAnswers_10');
const WRONG = Translation('components_NegativeThoughts_NTLevel3_NTUnit7_ThoughtTrapAnswers_ThoughtTrapAnswers_11');

/** Stays in sight under the tiles, which may be longer than the screen. */
const Verdict = ({ isRight, why }: { isRight: boolean; why: string }) => (
  <View style={[styles.verdict, { backgroundColor: isRight ? PALE : Colors.MISTY_ROSE }]}>
    <AppText style={text.bold}>{isRight ? RIGHT : WRONG}</AppText>
    <AppText style={text.small}>{why}</AppText>
  </View>
);

const toResponses = (picks: readonly string[]) =>
  Object.fromEntries(
    picks.map((answer, at) => [at + 1, { answer, prev: at || null, next: at + 1 < picks.length ? at + 2 : null }]),
  );

/** A quiz without a score: every pick is marked at once, and a wrong one holds nobody back. */
export const MarkedQuiz = ({ items, question, ifRight, ifWrong, ...outcome }: Props) => {
  const { change } = useModule(negativeThoughtsModule);

  const step = ({ story, tiles, right }: QuizItem, at: number): Step<Values> => ({
    scrollsItself: true,
    content: ({ values: { picked }, set }: Page<Values>) => (
      <>
        <ScrollView style={surface.fill} contentContainerStyle={styles.item}>
          {story}
          <Paragraph align="left">
            <Bold>{question}</Bold>
          </Paragraph>
          <Tiles
            tiles={tiles}
            label={question}
            picked={picked}
            right={right.key}
            onPick={(key) => set({ picked: key })}
          />
        </ScrollView>
        <View aria-live="polite">
          {picked && (
            <Verdict
              isRight={picked === right.key}
              why={arrangeString(picked === right.key ? ifRight : ifWrong, right.text)}
            />
          )}
        </View>
      </>
    ),
    ready: ({ picked }) => picked !== undefined,
    previous: ({ set }) => {
      set({ picked: undefined });
      return at > 0 ? { step: String(at) } : { pop: true };
    },
    next: ({ values, set }) => {
      const picks = [...values.picks.slice(0, at), values.picked ?? ''];
      set({ picked: undefined, picks });
      if (at + 1 < items.length) return { step: String(at + 2) };
      change.setResponse('level1', toResponses(picks));
      return { push: Scenes.NT_REPORT_CARD, inputs: outcome };
    },
  });

  const steps = Object.fromEntries(items.map((item, at) => [at + 1, step(item, at)]));
  return <Pages steps={steps} start="1" values={{ picks: [] }} color={negativeThoughtsModule.color} />;
};

const styles = StyleSheet.create({
  item: { ...surface.padded, gap: space.s },
  verdict: { paddingHorizontal: space.l, paddingVertical: space.s },
});
