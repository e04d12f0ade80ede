import type { SelfHelpResponse } from '@/state/selfHelp';
import { neighbours, sum, type Answers, type Question } from '../Questionnaire/questions';

/** How a test of statements is counted: the more of it weighs on the person, the lower the score. */
export interface Scoring {
  /** The stops of the slider as the tree keeps them, from the least to the most. */
  labels: readonly string[];
  /** Numbers of the statements that tell of strength: agreeing with them counts the other way. */
  kind?: readonly number[];
}

/** One to five points; a label that is not on the scale counts nothing. */
export const checkAnswer = ({ labels, kind = [] }: Scoring, number: number, label: string): number => {
  const stop = labels.indexOf(label) + 1;
  if (!stop) return 0;
  return kind.includes(number) ? stop : labels.length + 1 - stop;
};

/** Up to half of the points on average, the report is the one for people who carry a lot. */
export const checkShowFirstReport = (score: number, questions: number): boolean => score / questions <= 2.5;

export const scoreOf = (scoring: Scoring, questions: readonly Question[], answers: Answers): number =>
  sum(questions.map(({ id }, at) => checkAnswer(scoring, at + 1, answers[id]?.value ?? '')));

/** The answers as a level keeps them: under the question's number. */
export const toResponses = (questions: readonly Question[], answers: Answers): Record<string, SelfHelpResponse> =>
  Object.fromEntries(
    questions.map(({ id }, at) => [at + 1, { answer: answers[id]?.value ?? '', ...neighbours(questions, id) }]),
  );
