import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { inTodaysWords } from '@/locales/storedChoices';

const hope = numberedTexts('components_BreakingBarriers_BarrierFour_MultiRoute_PositiveRoute_data_');

/** Each hope as it is asked, and as the answer keeps it. */
export const asked = [hope(2), hope(4), hope(6), hope(8)];
export const short = [hope(3), hope(5), hope(7), hope(9)];

/** Stands between two hopes of an answer. */
export const between = Translation(
  'components_BreakingBarriers_BarrierFour_MultiRoute_PositiveRoute_PositiveRouteUtils_1',
);

/** An answer may have been given in another language. */
export const hopesToday = (answer: string): string => {
  const hopes = answer.trimStart();
  const lead = answer.slice(0, answer.length - hopes.length);
  return lead + inTodaysWords(hopes.split(between), short).join(between);
};
