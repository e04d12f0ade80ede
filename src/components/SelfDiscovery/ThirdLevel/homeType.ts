import { HomeTypes, LEVEL_3_HOME as Cards, type HomeType, type Level3Card } from '@/state/selfDiscovery';
import { isSimilar, type StoryAnswers } from '../SecondLevel/stories';

/** The cards of level three for each type of home, in the order in which they open. */
export const chains: Record<HomeType, readonly Level3Card[]> = {
  [HomeTypes.TYPE1]: [Cards.ANXIOUS_CARD, Cards.FUNCTIONING_CARD, Cards.RESULT],
  [HomeTypes.TYPE2]: [Cards.LOW_CARD, Cards.FUNCTIONING_CARD, Cards.RESULT],
  [HomeTypes.TYPE3]: [Cards.LOW_CARD, Cards.ANXIOUS_CARD, Cards.FUNCTIONING_CARD, Cards.RESULT],
};

/** Anxiety is asked about as soon as one of the four stories about it had something familiar. */
export const chooseTestCardType = (answers: StoryAnswers): HomeType =>
  ['quid2', 'quid3', 'quid4', 'quid5'].some((id) => isSimilar(answers[id]?.answer)) ? HomeTypes.TYPE3 : HomeTypes.TYPE2;
