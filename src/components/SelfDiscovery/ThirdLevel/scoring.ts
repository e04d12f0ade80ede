/*
 * Turns stored answers into severities. Depression, anxiety and wsas are summed and looked up in
 * bands, while the suicide risk is decided from single answers. Gaps are not reported here, so
 * callers must make sure first that the answers are whole, as ThirdLevel does with
 * firstUnfinished.
 */
import { band, sum } from '@/components/Common/Questionnaire/questions';
import type { StoredAnswer } from '@/state/answers';
import type { Level3Responses } from './questionnaires';

export type DepressionType = 'no significant' | 'minimal' | 'mild' | 'moderate' | 'moderately severe' | 'severe';
export type AnxietyType = 'no significant' | 'mild' | 'moderate' | 'severe';
export type WSASType = 'no' | 'mild' | 'moderate' | 'severe';
export type SuicideRiskType = 'minimal' | 'low' | 'high';

type Section = Readonly<Record<string, StoredAnswer>>;
/**
 * `upTo` still belongs to its band: a phq of 4 is minimal, 5 is mild.
 */
type Bands<Type> = readonly (readonly [upTo: number, type: Type])[];

const depressionBands: Bands<DepressionType> = [
  [0, 'no significant'],
  [4, 'minimal'],
  [9, 'mild'],
  [14, 'moderate'],
  [19, 'moderately severe'],
  [27, 'severe'],
];

const anxietyBands: Bands<AnxietyType> = [
  [4, 'no significant'],
  [9, 'mild'],
  [14, 'moderate'],
  [21, 'severe'],
];

const wsasBands: Bands<WSASType> = [
  [0, 'no'],
  [9, 'mild'],
  [20, 'moderate'],
  [40, 'severe'],
];

/** `lowest` is the number of the answer that counts nothing. */
const evaluate = <Type>(section: Section, lowest: number, bands: Bands<Type>): { score: number; type: Type } => {
  // Phq answers of 4, 3 and seven times 1 give 3 + 2 + 0 = 5. An absent answer adds nothing and
  // would make the score too low.
  const score = sum(Object.values(section).map(({ answer }) => Number(answer) - lowest));
  return { score, type: band(score, bands) };
};

export const evaluateDepression = (responses: Level3Responses) =>
  evaluate(responses.PHQSectionResponse, 1, depressionBands);
export const evaluateAnxiety = (responses: Level3Responses) => evaluate(responses.GADSectionResponse, 1, anxietyBands);
export const evaluateWSAS = (responses: Level3Responses) => evaluate(responses.WsasResponse, 0, wsasBands);

/**
 * High as soon as the person may act on the thoughts or nothing holds them; low when there was an attempt or
 * there is a plan.
 */
export const evaluateSuicideRisk = ({ SuicideSectionResponse: section }: Level3Responses): SuicideRiskType => {
  const [attempt, plan, likely, hold] = ['quid1', 'quid2', 'quid3', 'quid4'].map((id) => Number(section[id]?.answer));
  // A missing answer is NaN and ends here, as for somebody who was never asked. Real answers start
  // at 1, so none is mistaken for a gap.
  if (!attempt || !plan || !likely || !hold) return 'minimal';
  // Comes before the past: 1, 1, 1, 1 is high without attempt or plan, while 2, 1, 1, 2 is low.
  if (likely > 1 || hold === 1) return 'high';
  return attempt === 2 || plan === 2 ? 'low' : 'minimal';
};
