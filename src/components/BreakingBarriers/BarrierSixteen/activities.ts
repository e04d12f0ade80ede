import { useDispatch, useSelector } from 'react-redux';
import { BreakingBarrierTypes, createDraft, setBarrierResponse, type RootState, type StoredAnswer } from '@/state';

const { BARRIER_SIXTEEN } = BreakingBarrierTypes;

/** So many things the person names. */
export const ACTIVITIES = 5;

/** What was typed since the app started, by its number from 1. */
const activityResponse = createDraft<Record<string, StoredAnswer>>(() => ({}));

export const useActivities = () => {
  const dispatch = useDispatch();
  const stored = useSelector(
    (state: RootState) => state.breakingBarrierState.barriersState[BARRIER_SIXTEEN].responses[BARRIER_SIXTEEN],
  );
  return {
    activities: Array.from({ length: ACTIVITIES }, (_, at) => stored[at + 1]?.answer ?? ''),
    write: (number: number, answer: string) => {
      activityResponse.set({ ...activityResponse.get(), [number]: { answer } });
      setBarrierResponse(BARRIER_SIXTEEN, { [BARRIER_SIXTEEN]: activityResponse.get() })(dispatch);
    },
  };
};
