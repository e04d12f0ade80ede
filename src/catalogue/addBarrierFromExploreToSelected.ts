import { setOptionSelectedState, type BreakingBarrierState } from '@/state/breakingBarriers';
import type { Dispatch } from '@/state/slice';
import { barrierEntries } from './entries';

/**
 * A barrier opened from the home page joins those still to be walked, in the order of the menu. One that is
 * waiting there already, or is done, stays as it is.
 */
export const addBarrierFromExploreToSelected = (
  { selectedBarriers, completedBarriers }: Pick<BreakingBarrierState, 'selectedBarriers' | 'completedBarriers'>,
  componentKey: string,
  dispatch: Dispatch,
): void => {
  const barrier = barrierEntries.find((entry) => entry.componentKey === componentKey)?.barrier;
  if (!barrier || [...selectedBarriers, ...completedBarriers].includes(barrier)) return;
  const order = barrierEntries.map((entry) => entry.barrier);
  setOptionSelectedState(order.filter((one) => one === barrier || selectedBarriers.includes(one)))(dispatch);
};
