import { useDispatch } from 'react-redux';
import { cardKeyOf, type Barrier } from '@/catalogue/barriers';
import { homeItemOf } from '@/catalogue/entries';
import { barrierExploreRefresh } from '@/catalogue/explore';
import { beginFeature, breakingBarrierActiveItem as feature } from '@/catalogue/startCards';
import { router } from '@/navigation/router';
import { addToBarrierActiveSection } from '@/state';

/** Opens a barrier and gives it its card on the home page. */
export const useOpenBarrier = (way: 'push' | 'replace') => {
  const dispatch = useDispatch();
  return (barrier: Barrier) => {
    router[way](barrier.goto);
    addToBarrierActiveSection(homeItemOf(cardKeyOf(barrier)))(dispatch);
    // Whoever came by the drawer or by a link has no band yet for the card to stand in.
    beginFeature(feature, dispatch);
    barrierExploreRefresh(dispatch);
  };
};
