/*
 * Checks the scoring at the edges of its bands, the risk for every full set of four answers, and
 * the order in which missing questionnaires are reported. The helpers build responses from the
 * real question lists, so ids and answer values follow questionnaires.ts.
 */
import { expect, test, vi } from 'vitest';
import { initialSelfDiscoveryState } from '@/state/selfDiscovery';
import { firstUnfinished, questionnaires, type Level3Responses, type QuestionnaireName } from './questionnaires';
import { evaluateAnxiety, evaluateDepression, evaluateSuicideRisk, evaluateWSAS } from './scoring';

// Vitest moves this above the imports; questionnaires.ts looks up its texts while it loads and
// needs the mock by then.
vi.mock('@/locales', () => ({ LocaleLookup: (key: string) => key }));

const none = initialSelfDiscoveryState.level3.responses;

/**
 * Replaces one section and keeps the rest of `others`, so calls can be nested. Fewer answers than
 * questions leave the last ones open; more would fail on a question that doesn't exist.
 */
const answered = (name: QuestionnaireName, answers: readonly number[], others = none): Level3Responses => {
  const { questions, section } = questionnaires[name];
  const stored = answers.map((answer, at) => [questions[at]!.id, { answer: String(answer) }]);
  return { ...others, [section]: Object.fromEntries(stored) };
};

/** Answers that add up to the score, each as high as its question allows. */
const scoring = (name: QuestionnaireName, score: number): Level3Responses => {
  const { questions } = questionnaires[name];
  // The scale of the first question is used for all, which holds for phq, gad and wsas but not for
  // suicideRisk, where the third question has an answer more.
  const values = questions[0]!.answers.map(({ value }) => Number(value));
  const lowest = values[0]!;
  const most = values.at(-1)! - lowest;
  // Fills the questions from the front. A phq of 5 becomes 4, 3 and then seven times 1, which
  // counts 3 + 2; a wsas of 21 becomes 8, 8, 5, 0, 0.
  return answered(
    name,
    questions.map((_, at) => lowest + Math.min(Math.max(score - at * most, 0), most)),
  );
};

/**
 * The first and last score of each band, up to the highest possible: 9 × 3 = 27, 7 × 3 = 21 and 5
 * × 8 = 40.
 */
const bands = [
  ['phq', 0, 'no significant'],
  ['phq', 1, 'minimal'],
  ['phq', 4, 'minimal'],
  ['phq', 5, 'mild'],
  ['phq', 9, 'mild'],
  ['phq', 10, 'moderate'],
  ['phq', 14, 'moderate'],
  ['phq', 15, 'moderately severe'],
  ['phq', 19, 'moderately severe'],
  ['phq', 20, 'severe'],
  ['phq', 27, 'severe'],
  ['gad', 0, 'no significant'],
  ['gad', 4, 'no significant'],
  ['gad', 5, 'mild'],
  ['gad', 9, 'mild'],
  ['gad', 10, 'moderate'],
  ['gad', 14, 'moderate'],
  ['gad', 15, 'severe'],
  ['gad', 21, 'severe'],
  ['wsas', 0, 'no'],
  ['wsas', 1, 'mild'],
  ['wsas', 9, 'mild'],
  ['wsas', 10, 'moderate'],
  ['wsas', 20, 'moderate'],
  ['wsas', 21, 'severe'],
  ['wsas', 40, 'severe'],
] as const;

test.each(bands)('%s of %i is %s', (name, score, type) => {
  const evaluate = { phq: evaluateDepression, gad: evaluateAnxiety, wsas: evaluateWSAS }[name];
  expect(evaluate(scoring(name, score))).toEqual({ score, type });
});

test('the risk follows from an attempt, a plan, how likely it is and what holds the person', () => {
  const riskOf = (...answers: number[]) => evaluateSuicideRisk(answered('suicideRisk', answers));
  const pasts = [
    [1, 1],
    [1, 2],
    [2, 1],
    [2, 2],
  ];
  for (const past of pasts) {
    // Only when acting is unlikely and something holds the person does the past decide. The five
    // pairs below are the other combinations of the last two questions.
    expect(riskOf(...past, 1, 2), `${past}, unlikely, held`).toBe(past.includes(2) ? 'low' : 'minimal');
    for (const [likely, hold] of [
      [1, 1],
      [2, 1],
      [2, 2],
      [3, 1],
      [3, 2],
    ] as const) {
      expect(riskOf(...past, likely, hold), `${past}, ${likely}, ${hold}`).toBe('high');
    }
  }
});

test('no result before every questionnaire behind it is whole, least of all the one on danger', () => {
  const cards = ['lowCard', 'anxiousCard', 'functioningCard', 'result'] as const;
  const ones = (count: number) => Array<number>(count).fill(1);
  // A 1 on quid9 tells of no dark thoughts, so the empty section on danger is not missed.
  const calm = answered('wsas', ones(5), answered('gad', ones(7), answered('phq', ones(9))));
  expect(firstUnfinished(calm, cards)).toBeUndefined();
  expect(firstUnfinished(answered('gad', ones(3), calm), cards)).toBe('gad');
  // The same gap in gad doesn't matter when the anxious card is not in the chain.
  expect(firstUnfinished(answered('gad', ones(3), calm), ['lowCard', 'functioningCard', 'result'])).toBeUndefined();

  // The ninth answer is quid9; a 2 there is enough to call for the questions on danger.
  const dark = answered('phq', [...ones(8), 2], calm);
  expect(firstUnfinished(dark, cards)).toBe('suicideRisk');
  expect(firstUnfinished(answered('suicideRisk', ones(3), dark), cards)).toBe('suicideRisk');
  expect(firstUnfinished(answered('suicideRisk', ones(4), dark), cards)).toBeUndefined();
});
