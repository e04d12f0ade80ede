/*
 * Gives the screens of barrier sixteen one shared way to read and write the activities in the
 * store.
 */
import { useDispatch, useSelector } from 'react-redux';
import { BreakingBarrierTypes, setBarrierResponse, type RootState } from '@/state';

const { BARRIER_SIXTEEN } = BreakingBarrierTypes;

/** So many things the person names. */
export const ACTIVITIES = 5;

export const useActivities = () => {
  const dispatch = useDispatch();
  const stored = useSelector(
    (state: RootState) => state.breakingBarrierState.barriersState[BARRIER_SIXTEEN].responses[BARRIER_SIXTEEN],
  );
  // Stored numbers start at one and the array at zero: activities[0] is number 1. A missing entry
  // becomes an empty string.
  return {
    activities: Array.from({ length: ACTIVITIES }, (_, at) => stored[at + 1]?.answer ?? ''),
    // Spreads the stored entries in first, so that the response still carries the other
    // activities.
    write: (number: number, answer: string) =>
      setBarrierResponse(BARRIER_SIXTEEN, { [BARRIER_SIXTEEN]: { ...stored, [number]: { answer } } })(dispatch),
  };
};
