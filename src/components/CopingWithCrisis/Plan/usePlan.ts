import { useSelector, useStore } from 'react-redux';
import { setCrisisResponse, type CrisisPlanResponses, type RootState } from '@/state';

const planIn = (state: RootState) => state.copingWithCrisisState.cclevel3.responses;

/** The plan as the tree holds it. Every tap and key is kept at once, so there is nothing to lose by leaving. */
export const usePlan = () => {
  const store = useStore<RootState>();
  return {
    plan: useSelector(planIn),
    change: (changed: (plan: CrisisPlanResponses) => Partial<CrisisPlanResponses>) =>
      setCrisisResponse('cclevel3', changed(planIn(store.getState())))(store.dispatch),
  };
};
