/*
 * Reads the saved answers of the fourth barrier from the store.
 */
import { useSelector } from 'react-redux';
import { BreakingBarrierTypes, type RootState } from '@/state';
import { hopesToday } from './hopes';
import type { FearAnswers } from './MultiRoute';

export const useSavedAnswers = (): FearAnswers => {
  const { firstTextInput, secondTextInput } = useSelector(
    (state: RootState) => state.breakingBarrierState.barriersState[BreakingBarrierTypes.BARRIER_FOUR].responses,
  );
  const hopes = secondTextInput?.answer;
  // An undefined or empty answer passes through as it is; only real text goes to hopesToday.
  return { firstTextInput: firstTextInput?.answer, secondTextInput: hopes && hopesToday(hopes) };
};
