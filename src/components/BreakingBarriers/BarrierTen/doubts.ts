import { useSelector } from 'react-redux';
import { numbered } from '@/components/Common/ChoiceList';
import type { NumberedListSource } from '@/components/Common/NumberedList';
import { numberedTexts } from '@/locales/numberedTexts';
import { BreakingBarrierTypes, type RootState } from '@/state';

const { BARRIER_TEN } = BreakingBarrierTypes;
const words = numberedTexts('components_BreakingBarriers_BarrierTen_BarrierTenMultiChoice_data_');

/** The key of the barrier's one question in the tree. */
export const QUESTION = 'quid1';

export const question = words(1);
export const doubts = numbered([words(2), words(3), words(4), words(5), words(6), words(7), words(8)]);

/** The answer as the tree holds it. */
export const useAnswer = () => {
  const stored = useSelector(
    (state: RootState) => state.breakingBarrierState.barriersState[BARRIER_TEN].responses[BARRIER_TEN][QUESTION],
  );
  const flags = stored?.answer[QUESTION] ?? {};
  return { flags, chosen: doubts.filter(({ key }) => flags[key]), own: stored?.freeTextResponse ?? '' };
};

/** What the person chose, as a list to take along. Each doubt keeps its own number; their own comes after all. */
export const useChosenDoubts = (): NumberedListSource['listData'] => {
  const { chosen, own } = useAnswer();
  return [
    ...chosen.map((doubt) => ({ key: doubt.text, num: Number(doubt.key) })),
    ...(own ? [{ key: own, num: doubts.length + 1 }] : []),
  ];
};
