import { HomeTypes, LEVEL_3_HOME as Cards, type HomeType, type Level3Card } from '@/state/selfDiscovery';
import { isSimilar, type StoryAnswers } from '../SecondLevel/stories';

const everyCard: readonly Level3Card[] = [Cards.LOW_CARD, Cards.ANXIOUS_CARD, Cards.FUNCTIONING_CARD, Cards.RESULT];

const chains = new Map<HomeType, readonly Level3Card[]>([
  [HomeTypes.TYPE1, [Cards.ANXIOUS_CARD, Cards.FUNCTIONING_CARD, Cards.RESULT]],
  [HomeTypes.TYPE2, [Cards.LOW_CARD, Cards.FUNCTIONING_CARD, Cards.RESULT]],
]);

/** The cards of level three for a type of home, in the order in which they open. */
export const chainOf = (type: HomeType): readonly Level3Card[] => chains.get(type) ?? everyCard;

/** Anxiety is asked about as soon as one of the four stories about it had something familiar. */
export const chooseTestCardType = (answers: StoryAnswers): HomeType =>
  ['quid2', 'quid3', 'quid4', 'quid5'].some((id) => isSimilar(answers[id]?.answer)) ? HomeTypes.TYPE3 : HomeTypes.TYPE2;
