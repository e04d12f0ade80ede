import type { Answers, Given, Question } from '@/components/Common/Questionnaire/questions';
import { LocaleLookup, type LocaleKey } from '@/locales';
import type { StoredAnswer } from '@/state/answers';
import {
  LEVEL_3_HOME as Cards,
  selfDiscoveryLevelSections as Sections,
  type Level3Card,
  type SelfDiscoveryState,
} from '@/state/selfDiscovery';

type Level3 = SelfDiscoveryState['level3'];
export type Level3Responses = Level3['responses'];
export type QuestionnaireName = 'phq' | 'gad' | 'suicideRisk' | 'wsas';

const TEXTS = 'components_SelfDiscovery_Levels_ThirdLevel_';
const lookup = (key: string) => LocaleLookup(`${TEXTS}${key}` as LocaleKey);

const idOf = (at: number) => `quid${at + 1}`;

/** How often something was so in the past two weeks. Seven texts a question: time, topic, statement, answers. */
const frequencies = (name: 'phq' | 'gad', count: number): Question[] =>
  Array.from({ length: count }, (_, at) => {
    const text = (number: number) => lookup(`SingleChoiceComponent_data_${name}_${7 * at + number}`);
    return {
      id: idOf(at),
      title: text(1),
      topic: text(2),
      text: text(3),
      answers: [4, 5, 6, 7].map((number, choice) => ({ value: String(choice + 1), text: text(number) })),
    };
  });

const riskText = (number: number) => lookup(`SingleChoiceComponent_data_suicideRisk_${number}`);

/** A past attempt, a plan, how likely it is, and what holds the person. The numbers are those of the texts. */
const suicideRiskData: Question[] = [
  { topic: 1, answers: 2 },
  { topic: 5, answers: 2, asksMore: true },
  { topic: 9, answers: 3 },
  { topic: 14, answers: 2, asksMore: true },
].map(({ topic, answers, asksMore }, at) => ({
  id: idOf(at),
  topic: riskText(topic),
  text: riskText(topic + 1),
  answers: Array.from({ length: answers }, (_, choice) => ({
    value: String(choice + 1),
    text: riskText(topic + 2 + choice),
    asksMore: asksMore && choice === 1,
  })),
}));

const degrees = Array.from({ length: 9 }, (_, degree) => ({ value: String(degree) }));

const wsasData: Question[] = Array.from({ length: 5 }, (_, at) => ({
  id: idOf(at),
  title: lookup(`WSAS_data_${3 * at + 1}`),
  text: lookup(`WSAS_data_${3 * at + 2}`),
  topic: lookup(`WSAS_data_${3 * at + 3}`),
  answers: degrees,
}));

interface Level3Questionnaire {
  questions: readonly Question[];
  /** Where its answers stand in the tree. */
  section: keyof Level3Responses;
  /** The card that it completes. */
  card: Level3Card;
}

export const questionnaires: Record<QuestionnaireName, Level3Questionnaire> = {
  phq: { questions: frequencies('phq', 9), section: Sections.PHQ_SECTION, card: Cards.LOW_CARD },
  gad: { questions: frequencies('gad', 7), section: Sections.GAD_SECTION, card: Cards.ANXIOUS_CARD },
  suicideRisk: { questions: suicideRiskData, section: Sections.SUICIDE_RISK_ASSEMENT, card: Cards.LOW_CARD },
  wsas: { questions: wsasData, section: Sections.WSAS, card: Cards.FUNCTIONING_CARD },
};

/**
 * An answer in the form that the backend knows. Nothing reads `next`: after the last question on anxiety and on
 * danger it names one that does not exist.
 */
export const toStored = (name: QuestionnaireName, id: string, { value, typed = '' }: Given): StoredAnswer => {
  const { questions } = questionnaires[name];
  const following = questions.findIndex((question) => question.id === id) + 1;
  const hasNext = following < questions.length || name === 'gad' || name === 'suicideRisk';
  return {
    answer: value,
    ...(hasNext && { next: idOf(following) }),
    ...(name !== 'wsas' && { prev: '' }),
    ...(name === 'suicideRisk' && { freeTextResponse: typed }),
  };
};

/** A whole walk through the questions. */
export const allStored = (name: QuestionnaireName, answers: Answers): Record<string, StoredAnswer> =>
  Object.fromEntries(Object.entries(answers).map(([id, given]) => [id, toStored(name, id, given)]));

/** The person told of thoughts of death or of hurting themselves. */
export const hasDarkThoughts = ({ PHQSectionResponse }: Level3Responses): boolean =>
  Number(PHQSectionResponse.quid9?.answer) > 1;

export const isComplete = (name: QuestionnaireName, responses: Level3Responses): boolean => {
  const { questions, section } = questionnaires[name];
  return questions.every(({ id }) => responses[section][id]?.answer);
};

/**
 * Whoever told of dark thoughts finds the numbers to call on every page. Older versions kept no earlier answers
 * beside those that were begun anew and left halfway: such answers no longer tell of any, so they count as well.
 */
export const mayBeInDanger = ({ responses, homeState }: Pick<Level3, 'responses' | 'homeState'>): boolean =>
  hasDarkThoughts(responses) || (homeState.lowCard.toRestart && !isComplete('phq', responses));

/** The first questionnaire behind these cards that lacks an answer; a result without it would be a guess. */
export const firstUnfinished = (
  responses: Level3Responses,
  cards: readonly Level3Card[],
): QuestionnaireName | undefined =>
  (['phq', 'suicideRisk', 'gad', 'wsas'] as const).find(
    (name) =>
      cards.includes(questionnaires[name].card) &&
      (name !== 'suicideRisk' || hasDarkThoughts(responses)) &&
      !isComplete(name, responses),
  );
