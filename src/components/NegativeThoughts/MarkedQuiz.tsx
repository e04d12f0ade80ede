import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { Announced } from '@/components/Common/Announced';
import { Pages, Paragraph, Bold, type Page, type Step } from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { arrangeString } from '@/locales/placeholders';
import { createDraft } from '@/state';
import { Colors, space, surface, text } from '@/theme';
import { PALE, negativeThoughtsModule } from './NegativeThoughts';
import { Tiles, type Tile } from './Tiles';

export interface QuizItem {
  story: ReactNode;
  /** Under the keys by which the tree keeps a pick. */
  tiles: readonly Tile[];
  right: Tile;
}

interface Props {
  statement: keyof typeof drafts;
  items: readonly QuizItem[];
  question: string;
  /** What is said to a pick; both may hold a place open for the right answer. */
  ifRight: string;
  ifWrong: string;
}

/** One pick for each item so far. */
type Values = { picks: readonly string[] };

/** Previous on the first item leads to the page before the quiz, and the picks are there again after it. */
const createPicks = () => createDraft((): Values => ({ picks: [] }));
const drafts = { ThoughtTrap: createPicks(), IdentifyingNAT: createPicks() };

const { color, toMenu } = negativeThoughtsModule;
const RIGHT = Translation('components_NegativeThoughts_NTLevel3_NTUnit7_ThoughtTrapAnswers_ThoughtTrapAnswers_10');
const WRONG = Translation('components_NegativeThoughts_NTLevel3_NTUnit7_ThoughtTrapAnswers_ThoughtTrapAnswers_11');

/** Stays in sight under the tiles, which may be longer than the screen. Each pick gets one of its own, to be heard. */
const Verdict = ({ isRight, why }: { isRight: boolean; why: string }) => {
  const verdict = isRight ? RIGHT : WRONG;
  return (
    <Announced
      says={`${verdict}. ${why}`}
      style={[styles.verdict, { backgroundColor: isRight ? PALE : Colors.MISTY_ROSE }]}
    >
      <AppText style={text.bold}>{verdict}</AppText>
      <AppText style={text.small}>{why}</AppText>
    </Announced>
  );
};

const toResponses = (picks: readonly string[]) =>
  Object.fromEntries(
    picks.map((answer, at) => [at + 1, { answer, prev: at || null, next: at + 1 < picks.length ? at + 2 : null }]),
  );

/** A quiz without a score: every pick is marked at once, and a wrong one holds nobody back. */
export const MarkedQuiz = ({ items, question, ifRight, ifWrong, statement }: Props) => {
  const { change } = useModule(negativeThoughtsModule);
  const [isOver, setOver] = useState(false);

  const step = ({ story, tiles, right }: QuizItem, at: number): Step<Values> => ({
    scrollsItself: true,
    content: ({ values: { picks }, set }: Page<Values>) => (
      <>
        <ScrollView style={surface.fill} contentContainerStyle={styles.item}>
          {story}
          <Paragraph align="left">
            <Bold>{question}</Bold>
          </Paragraph>
          <Tiles
            tiles={tiles}
            label={question}
            picked={picks[at]}
            right={right.key}
            onPick={(key) => set({ picks: [...picks.slice(0, at), key, ...picks.slice(at + 1)] })}
          />
        </ScrollView>
        {picks[at] && (
          <Verdict
            key={picks[at]}
            isRight={picks[at] === right.key}
            why={arrangeString(picks[at] === right.key ? ifRight : ifWrong, right.text)}
          />
        )}
      </>
    ),
    ready: ({ picks }) => picks[at] !== undefined,
    previous: at > 0 ? { step: String(at) } : { pop: true },
    next: ({ values, saved }) => {
      if (at + 1 < items.length) return { step: String(at + 2) };
      change.setResponse('level1', toResponses(values.picks));
      setOver(true);
      saved();
      return { push: Scenes.NT_REPORT_CARD, inputs: { statement } };
    },
  });

  const steps = Object.fromEntries(items.map((item, at) => [at + 1, step(item, at)]));
  return (
    <Pages
      steps={steps}
      start="1"
      values={{ picks: [] }}
      draft={drafts[statement]}
      color={color}
      leavesTo={toMenu}
      restarts={!isOver}
    />
  );
};

const styles = StyleSheet.create({
  item: { ...surface.padded, gap: space.s },
  verdict: { paddingHorizontal: space.l, paddingVertical: space.s },
});
