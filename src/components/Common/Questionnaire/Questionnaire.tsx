import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { askBeforeLeaving } from '@/navigation/back';
import { moveLater } from '@/navigation/router';
import type { PlainScene } from '@/navigation/sceneInputs';
import { useLeaveGuard } from '@/navigation/useScene';
import { Translation } from '@/locales';
import { storedLabel } from '@/locales/storedLabels';
import { Colors, radius, relativeHeight, space, surface, text } from '@/theme';
import { ChoiceList } from '../ChoiceList';
import { Footer } from '../Pages/Footer';
import { Picture, type Drawing } from '../Picture';
import { KeyboardRoom } from '../Screen';
import { SliderOptions } from '../SliderOptions';
import { Shield } from '../Tap';
import { AppText, AppTextInput, Callable, Heading } from '../Text';
import { useReaderFollows } from '../useReaderFollows';
import type { Answers, Given, Question } from './questions';

interface Props {
  questions: readonly Question[];
  /** A slider always has an answer; of the choices one must be picked. */
  widget: 'slider' | 'choices';
  color: string;
  /** The stop at which a slider stands for a question not answered yet, counted from 1. */
  startStop?: number;
  picture?: Drawing;
  /** Told of each answer as it is given, for questionnaires that must not lose a single one. */
  onAnswer?: (question: Question, given: Given) => void;
  onEnd: (answers: Answers) => void;
  /** Previous on the first question. Without it the questionnaire only moves forward. */
  onBack?: () => void;
  /** Where whoever gives up halfway is led. They are asked first, as they would have to begin again. */
  menu: PlainScene;
  /** Stands over the box of an answer that asks for more, and stays there while the person types. */
  aboutTyping?: string;
  /** Stays above every question, such as where to call. */
  above?: ReactNode;
}

/** Every tap on Next makes a new one, and with it `Shield` covers the page: phones can't tell a double tap from two. */
const START = { at: 0 };
const UNANSWERED: Answers = {};

/** Questions one at a time. What the answers mean is the business of whoever asks. */
export const Questionnaire = ({
  questions,
  widget,
  color,
  startStop = 1,
  picture,
  onAnswer,
  onEnd,
  onBack,
  menu,
  aboutTyping = '',
  above,
}: Props) => {
  const [place, move] = useState(START);
  const [answers, answer] = useState(UNANSWERED);
  const [handedOver, handOver] = useState(UNANSWERED);
  const { at } = place;
  const loss = JSON.stringify(answers) === JSON.stringify(handedOver) ? undefined : 'way';
  useLeaveGuard(menu, loss);

  const question = questions[at];
  const aboveQuestion = useReaderFollows(String(at));
  if (!question) return null;
  const onSlider = widget === 'slider' ? question.answers[startStop - 1] : undefined;
  const picked = answers[question.id];
  const given = picked ?? (onSlider && { value: onSlider.value });
  const chosen = question.answers.find(({ value }) => value === given?.value);

  const pick = (now: Given) => answer({ ...answers, [question.id]: now });

  const next = () => {
    if (!given || !chosen) return;
    const all = { ...answers, [question.id]: chosen.asksMore ? given : { value: given.value } };
    answer(all);
    onAnswer?.(question, all[question.id]!);
    if (at + 1 < questions.length) return move({ at: at + 1 });
    move({ at });
    handOver(all);
    onEnd(all);
  };

  const previous = () => {
    if (at > 0) move({ at: at - 1 });
    else if (onBack && loss) askBeforeLeaving(loss, () => moveLater(onBack));
    else onBack?.();
  };

  return (
    <KeyboardRoom style={surface.page}>
      <ScrollView key={question.id} contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        {above}
        {question.title && <AppText style={text.subheading}>{question.title}</AppText>}
        <View style={[styles.card, { borderColor: color }]}>
          <View ref={aboveQuestion} style={styles.place}>
            <AppText style={[text.small, text.bold, surface.fill]}>{question.topic}</AppText>
            <AppText style={text.small}>{`${at + 1} ${Translation('component_key_OF')} ${questions.length}`}</AppText>
          </View>
          <Heading>{question.text}</Heading>
          {picture && <Picture of={picture} screen="Questionnaire" style={styles.picture} />}
          {widget === 'slider' ? (
            <SliderOptions
              label={question.text}
              color={color}
              data={question.answers.map(({ value }) => value)}
              selectedOption={question.answers.findIndex(({ value }) => value === given?.value) + 1}
              setSelectedOption={(stop) => pick({ value: question.answers[stop - 1]!.value })}
            />
          ) : (
            <ChoiceList
              label={question.text}
              color={color}
              options={question.answers.map(({ value, text: words }) => ({
                key: value,
                text: words ?? storedLabel(value),
              }))}
              chosen={picked ? [picked.value] : []}
              // What was typed outlives a slip onto another answer.
              onChange={([value = '']) => pick({ ...picked, value })}
            />
          )}
          {picked && chosen?.asksMore && (
            <>
              <AppText style={text.small}>
                <Callable>{aboutTyping}</Callable>
              </AppText>
              <AppTextInput
                multiline
                label={Translation('component_key_WRITE_HERE')}
                placeholder={Translation('component_key_WRITE_HERE')}
                value={picked.typed ?? ''}
                onChange={(typed) => pick({ ...picked, typed })}
                accent={color}
              />
            </>
          )}
        </View>
      </ScrollView>
      <Footer color={color} previous={onBack && previous} next={next} blocked={!chosen} />
      <Shield after={place} />
    </KeyboardRoom>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', padding: space.l, gap: space.m },
  card: { borderWidth: 1.5, borderRadius: radius.l, padding: space.m, gap: space.m, backgroundColor: Colors.WHITE },
  place: { flexDirection: 'row', gap: space.s },
  picture: { height: relativeHeight(5) },
});
