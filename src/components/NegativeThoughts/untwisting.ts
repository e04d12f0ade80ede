import { numbered } from '@/components/Common/ChoiceList';
import { joinItems, splitItems } from '@/components/Common/commaList';
import type { Entry } from '@/components/Common/Journal';
import type { Answers } from '@/components/Common/Pages';
import { numberedTexts } from '@/locales/numberedTexts';

export const words = numberedTexts('components_NegativeThoughts_NTLevel3_NTLevel3Data_');

/** What a thought can be asked. */
export const challenges = numbered(([27, 28, 29, 30, 31, 32, 33, 34, 35] as const).map(words));

/** What the person makes of one thought; questions and answers go by the keys of `challenges`. */
export type Untwisting = { trap: string; asked: readonly string[]; answers: Answers; balanced: string };

/** Every question has its own slot, asked or not, and a tenth stays empty. */
const inSlots = (fill: (challenge: (typeof challenges)[number]) => string) => joinItems([...challenges.map(fill), '']);

/** The texts of a thought once it is untwisted. */
export const untwisted = (
  { texts }: Entry,
  { trap = '', asked = [], answers = {}, balanced = '' }: Partial<Untwisting>,
) => [
  texts[0] ?? '',
  trap,
  balanced,
  inSlots(({ key, text }) => (asked.includes(key) ? text : '')),
  inSlots(({ key }) => answers[key] ?? ''),
];

export const isUntwisted = ({ texts }: Entry): boolean => Boolean(texts[1]);

/** Reads those texts back, with the questions in the language of the day. An answer whose question was taken back is left out. */
export const readUntwisted = (entry?: Entry) => {
  const [, trap, balanced, questions, answers] = entry?.texts ?? [];
  const answered = splitItems(answers);
  const pairs = splitItems(questions).flatMap((question, slot) =>
    question ? [{ question: challenges[slot]?.text ?? question, answer: answered[slot] }] : [],
  );
  return { trap, balanced, pairs };
};
