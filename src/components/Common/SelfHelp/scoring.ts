import type { SelfHelpResponse } from '@/state/selfHelp';
import { neighbours, sum, type Answers, type Question } from '../Questionnaire/questions';

/** How a test of statements is asked and counted: the more of it weighs on the person, the lower the score. */
export interface Scoring {
  /** The numbers of their texts. Some belong to the texts of the report, so a new question takes the next free one. */
  questions: readonly number[];
  /** The stops of the slider as the tree keeps them, from the least to the most. */
  labels: readonly string[];
  /** Where the slider stands until it is moved, counted from 1. */
  startStop: number;
  /** Numbers of the statements that tell of strength: agreeing with them counts the other way. */
  kind?: readonly number[];
}

/** Stops without words; the tree still has to tell them apart. */
const between = [' ', '  ', '   '];

export const scorings = {
  SC: {
    questions: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12],
    labels: ['Almost never', ...between, 'Almost always'],
    startStop: 3,
    kind: [2, 3, 5, 6, 7, 10],
  },
  MW: {
    questions: [1, 2, 3, 4, 5],
    labels: ['not at all typical of me', ...between, 'very typical of me'],
    startStop: 1,
  },
  MA: {
    questions: [1, 2, 3, 4, 5],
    labels: [
      'none of the time',
      'a little of the time',
      'some of the time',
      'most of the time',
      'almost all of the time',
    ],
    startStop: 3,
  },
} satisfies Record<string, Scoring>;

/** One to five points; a label that is not on the scale counts nothing. */
export const checkAnswer = ({ labels, kind = [] }: Scoring, number: number, label: string): number => {
  const stop = labels.indexOf(label) + 1;
  if (!stop) return 0;
  return kind.includes(number) ? stop : labels.length + 1 - stop;
};

/** Up to half of the points on average, the report is the one for people who carry a lot. */
export const checkShowFirstReport = ({ questions }: Scoring, score: number): boolean => score / questions.length <= 2.5;

/** The answers as a level keeps them: under the question's number. */
export const toResponses = (questions: readonly Question[], answers: Answers): Record<string, SelfHelpResponse> =>
  Object.fromEntries(
    questions.map(({ id }, at) => [at + 1, { answer: answers[id]?.value ?? '', ...neighbours(questions, id) }]),
  );

export const scoreOf = (scoring: Scoring, responses: Record<string, SelfHelpResponse>): number =>
  sum(Object.entries(responses).map(([number, { answer }]) => checkAnswer(scoring, Number(number), String(answer))));
