import { numbered, picksOf, textsOf, withOwn, type Picks } from '@/components/Common/ChoiceList';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { inTodaysWords } from '@/locales/storedChoices';

const hope = numberedTexts('components_BreakingBarriers_BarrierFour_MultiRoute_PositiveRoute_data_');

/** Each hope as it is asked, and as the answer keeps it. */
export const asked = numbered([hope(2), hope(4), hope(6), hope(8)]);
const short = [hope(3), hope(5), hope(7), hope(9)];

/** Stands between two hopes of an answer. */
const between = Translation('components_BreakingBarriers_BarrierFour_MultiRoute_PositiveRoute_PositiveRouteUtils_1');

/** An answer may have been given in another language. */
export const hopesToday = (answer: string): string => {
  const hopes = answer.trimStart();
  const lead = answer.slice(0, answer.length - hopes.length);
  return lead + inTodaysWords(hopes.split(between), short).join(between);
};

/** What is typed but not added comes first. An answer without it begins with a line break. */
export const answerOf = ({ chosen, own, typed }: Picks): string => {
  const hopes = textsOf(withOwn(numbered(short), own), chosen);
  if (typed) return [typed, ...hopes].join(between);
  return hopes.length > 0 ? `\n${hopes.join(between)}` : '';
};

/** The way back. Own hopes that are not on offer yet, as from another phone, join those that are. */
export const picksIn = (answer: string, offered: readonly string[]): Picks => {
  const { chosen, own } = picksOf(withOwn(numbered(short), offered), answer.trim().split(between).filter(Boolean));
  return { chosen, own: [...offered, ...own], typed: '' };
};
