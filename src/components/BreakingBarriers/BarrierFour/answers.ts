import { useSyncExternalStore } from 'react';
import { useSelector } from 'react-redux';
import type { Picks } from '@/components/Common/ChoiceList';
import type { Kept } from '@/components/Common/Pages';
import { BreakingBarrierTypes, createDraft, watchDrafts, type RootState } from '@/state';
import { answerOf, hopesToday, picksIn } from './hopes';

/** What was answered on the two routes, under the names by which the tree keeps it. */
export interface FearAnswers {
  firstTextInput?: string;
  secondTextInput?: string;
}

/** Both hold what was changed since the last save. The person's own hopes stay on offer after it. */
export const fearDraft = createDraft((): Kept<{ fear: string }> => ({}), 'barrierFourFear');
const hopesDraft = createDraft(
  (): Picks | { own: Picks['own']; chosen?: undefined } => ({ own: [] }),
  'barrierFourHopes',
);

export const useSavedAnswers = (): FearAnswers => {
  const { firstTextInput, secondTextInput } = useSelector(
    (state: RootState) => state.breakingBarrierState.barriersState[BreakingBarrierTypes.BARRIER_FOUR].responses,
  );
  const hopes = secondTextInput?.answer;
  return { firstTextInput: firstTextInput?.answer, secondTextInput: hopes && hopesToday(hopes) };
};

/** The answers as they stand on their routes, whichever way those were left. */
export const useAnswers = (): FearAnswers => {
  const saved = useSavedAnswers();
  const { copy } = useSyncExternalStore(watchDrafts, fearDraft.get);
  const hopes = useSyncExternalStore(watchDrafts, hopesDraft.get);
  return {
    firstTextInput: copy ? copy.values.fear : saved.firstTextInput,
    secondTextInput: hopes.chosen ? answerOf(hopes) : saved.secondTextInput,
  };
};

/** For right after the answers were saved. */
export const forgetChanges = () => {
  fearDraft.clear();
  hopesDraft.set({ own: hopesDraft.get().own });
};

/** The hopes on their route, and the way to change them. */
export const useHopes = () => {
  const { secondTextInput: saved = '' } = useSavedAnswers();
  useSyncExternalStore(watchDrafts, hopesDraft.get);
  const standing = (): Picks => {
    const hopes = hopesDraft.get();
    return hopes.chosen ? hopes : picksIn(saved, hopes.own);
  };
  return { values: standing(), set: (changed: Partial<Picks>) => hopesDraft.set({ ...standing(), ...changed }) };
};
