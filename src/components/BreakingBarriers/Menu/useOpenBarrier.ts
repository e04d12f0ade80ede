import { useDispatch } from 'react-redux';
import { cardKeyOf, type Barrier } from '@/catalogue/barriers';
import { homeItemOf } from '@/catalogue/entries';
import { barrierExploreRefresh } from '@/catalogue/explore';
import { router } from '@/navigation/router';
import { addToBarrierActiveSection } from '@/state';

/** Opens a barrier and gives it its card on the home page. */
export const useOpenBarrier = (way: 'push' | 'replace') => {
  const dispatch = useDispatch();
  return (barrier: Barrier) => {
    router[way](barrier.goto);
    addToBarrierActiveSection(homeItemOf(cardKeyOf(barrier)))(dispatch);
    barrierExploreRefresh(dispatch);
  };
};
