/*
 * Puts a statement on screen with two round buttons, myth and fact, and swaps them for the result
 * once one is pressed. The whole flow hangs on chosen, which starts undefined; Answer sets it
 * through onChoose, and nothing sets it back, so only a fresh mount asks again. Announced wraps
 * both states and gets the result as one text, made of the same strings that are drawn.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Announced } from '@/components/Common/Announced';
import { Tap } from '@/components/Common/Tap';
import { AppText, Callable, Heading } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { Colors, inkOn, radius, space, text } from '@/theme';
import { mythFactCorrectAnswer, type MythOrFact, type Verdict } from './resources';

const { MYTH, FACT } = mythFactCorrectAnswer;
/**
 * Keyed by verdict, so the button and the result circle for the same verdict share one background.
 */
const grounds: Record<Verdict, string> = { myth: Colors.MISTY_ROSE, fact: Colors.WHITE_ICE };

/** A statement to judge. The first answer stands until the card is opened anew. */
export const MythFact = ({ question, correctAnswer, correctAnswerString }: MythOrFact) => {
  const [chosen, setChosen] = useState<Verdict>();
  // This follows the right answer, not the pressed one: for a myth the circle reads text 64 either
  // way, and only praise tells whether the person got it.
  const truth = Translation(correctAnswer === FACT ? 'components_Home_data_65' : 'components_Home_data_64');
  // Before a choice chosen is undefined and this picks the second text, but nothing shows it: says
  // is undefined as well, and the heading is drawn only after a choice.
  const praise = Translation(
    chosen === correctAnswer
      ? 'components_NegativeThoughts_NTLevel3_NTUnit7_ThoughtTrapAnswers_ThoughtTrapAnswers_10'
      : 'components_NegativeThoughts_NTLevel3_NTUnit7_ThoughtTrapAnswers_ThoughtTrapAnswers_11',
  );
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <AppText style={[text.heading, text.centred]}>{question}</AppText>
      <Announced says={chosen && `${praise}. ${truth}. ${correctAnswerString}`}>
        {chosen ? (
          <View style={styles.answer}>
            <View style={[styles.circle, { backgroundColor: grounds[correctAnswer] }]}>
              <Words>{truth}</Words>
            </View>
            <Heading style={text.centred}>{praise}</Heading>
            <AppText>
              <Callable>{correctAnswerString}</Callable>
            </AppText>
          </View>
        ) : (
          <View style={styles.choice}>
            <Answer verdict={MYTH} label={Translation('components_Home_MythFact_MythFact_4')} onChoose={setChosen} />
            <AppText>{Translation('components_key_OR')}</AppText>
            <Answer verdict={FACT} label={Translation('components_Home_MythFact_MythFact_3')} onChoose={setChosen} />
          </View>
        )}
      </Announced>
    </ScrollView>
  );
};

interface AnswerProps {
  verdict: Verdict;
  label: string;
  onChoose: (verdict: Verdict) => void;
}

/**
 * Hands its own verdict to onChoose, so MythFact can pass the state setter as it is.
 */
const Answer = ({ verdict, label, onChoose }: AnswerProps) => (
  <Tap
    aria-label={label}
    onPress={() => onChoose(verdict)}
    style={[styles.circle, { backgroundColor: grounds[verdict] }]}
  >
    <Words>{label}</Words>
  </Tap>
);

/**
 * The ink is worked out against the rose ground for both circles, so the words have one colour on
 * either.
 */
const Words = ({ children }: { children: string }) => (
  <AppText style={[text.button, text.centred, { color: inkOn(Colors.MISTY_ROSE, Colors.GREY_24) }]}>{children}</AppText>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', gap: space.l, paddingHorizontal: space.l, paddingBottom: space.l },
  choice: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.m },
  answer: { alignItems: 'center', gap: space.m },
  circle: {
    width: 104,
    height: 104,
    padding: space.s,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round,
  },
});
