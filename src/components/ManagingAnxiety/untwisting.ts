import { numbered, textsOf, withOwn } from '@/components/Common/ChoiceList';
import type { Answers } from '@/components/Common/Pages';
import { numberedTexts } from '@/locales/numberedTexts';

const words = numberedTexts('components_ManagingAnxiety_MXLevel1_MXLevel1Data_');

/** So many thoughts are taken up, and so many questions put to each. */
export const MOST = 2;

export const offeredThoughts = numbered(([49, 51, 53, 55, 57, 59] as const).map(words));

/** The first thought is asked whether it is true, the second how to live with it. */
export const passes = [
  { name: 'first', place: 0, questions: ([61, 63, 65, 67, 69, 71, 73, 75, 77, 79, 81] as const).map(words) },
  { name: 'second', place: 1, questions: ([83, 85, 87, 89, 91, 93, 95, 97, 99, 101, 103] as const).map(words) },
] as const;

export type Pass = (typeof passes)[number];

export type Untwisting = {
  situation: string;
  thoughts: readonly string[];
  ownThoughts: readonly string[];
  typed: string;
  /** By the pass and the number of the question: its words change with the language. */
  answers: Answers;
} & Record<Pass['name'], readonly string[]>;

export const blank: Untwisting = {
  situation: '',
  thoughts: [],
  ownThoughts: [],
  typed: '',
  answers: {},
  first: [],
  second: [],
};

export const chosenThoughts = ({ thoughts, ownThoughts }: Untwisting): string[] =>
  textsOf(withOwn(offeredThoughts, ownThoughts), thoughts);

export const askedIn = ({ name, questions }: Pass, values: Untwisting) =>
  numbered(questions)
    .filter(({ key }) => values[name].includes(key))
    .map(({ key, text: question }) => {
      const id = `${name}${key}`;
      return { id, question, answer: values.answers[id] ?? '' };
    });

/** What follows the date in the journal. */
export const entryOf = (values: Untwisting): string[] => [
  values.situation,
  ...chosenThoughts(values),
  ...passes.flatMap((pass) => askedIn(pass, values)).flatMap(({ question, answer }) => [question, answer]),
];
