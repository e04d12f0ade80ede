import { use } from 'react';
import { useStore } from 'react-redux';
import {
  setBBReportMySpace,
  setCompletedBarrierState,
  setCurrentBarrierIndex,
  setOptionSelectedState,
  setSectionCompleted,
  setShowMenu,
  setShowSelectedMenu,
  type BreakingBarrierType,
  type RootState,
} from '@/state';
import { telemetryContext } from '@/telemetry';
import { whatsNext, whatsNextInTransit } from './whatsNext';

/** For the Next of a barrier's last page: marks the barrier done, and gives the move to what follows it. */
export const useBarrierEnd = (barrier: BreakingBarrierType) => {
  const { getState, dispatch } = useStore<RootState>();
  return () => {
    const end = whatsNext(getState().breakingBarrierState, barrier);
    if (end.isFirstEnd) {
      setCompletedBarrierState(end.completedBarriers)(dispatch);
      setBBReportMySpace(barrier, { pageType: barrier, timeofUpdate: new Date().toISOString() })(dispatch);
      setOptionSelectedState(end.selectedBarriers)(dispatch);
      setCurrentBarrierIndex(0)(dispatch);
    }
    setSectionCompleted(end.sectionCompletedList)(dispatch);
    if (end.backToMenu) {
      setShowMenu(true)(dispatch);
      setShowSelectedMenu(true)(dispatch);
    }
    return whatsNextInTransit(end.result);
  };
};

/** Counts a barrier for the usage statistics. Some barriers do so before their end, and some more than once. */
export const useBarrierCount = (): (() => void) => {
  const telemetry = use(telemetryContext);
  return () => telemetry.trackBreakingBarrier();
};

/** For a last page that both counts its barrier and ends it. */
export const useCountedEnd = (barrier: BreakingBarrierType) => {
  const count = useBarrierCount();
  const end = useBarrierEnd(barrier);
  return () => {
    count();
    return end();
  };
};
