import type { SceneKey } from '@/navigation/NavigationScenes';
import { setOptionSelectedState } from '@/state/breakingBarriers';
import { removeFromHomeExploreSection, removeSelectedSuggestedItem, updateHomeSectionHeader } from '@/state/home';
import { currentInActiveCards } from '@/state/homeCards';
import type { Dispatch } from '@/state/slice';
import type { RootState } from '@/state/tree';
import { barrierEntries, homeItemOf } from './entries';
import { featureList, type HomeFeature } from './features';

type Walk = Pick<RootState['breakingBarrierState'], 'selectedBarriers' | 'completedBarriers'>;

/** The feature gets its band on the home page, and is suggested there no more. */
export const beginFeature = (key: HomeFeature['card'], dispatch: Dispatch): void => {
  const card = currentInActiveCards.find(({ componentKey }) => componentKey === key)!;
  updateHomeSectionHeader(card.sectionHeaderRepresentative!)(dispatch);
  removeSelectedSuggestedItem(card)(dispatch);
};

/** A barrier joins those still to be walked, in the order of the menu. One that waits there or is done stays as it is. */
const joinWalk = (scene: SceneKey, { selectedBarriers, completedBarriers }: Walk, dispatch: Dispatch): void => {
  const opened = barrierEntries.find(({ goto }) => goto === scene)?.barrier;
  if (!opened || [...selectedBarriers, ...completedBarriers].includes(opened)) return;
  const order = barrierEntries.map(({ barrier }) => barrier);
  setOptionSelectedState(order.filter((one) => one === opened || selectedBarriers.includes(one)))(dispatch);
};

/** For every scene that opens: a level or a barrier gets its card on the home page, whoever led there. */
export const recordOpening = (scene: SceneKey, walk: Walk, dispatch: Dispatch): void => {
  for (const feature of featureList) {
    const entry = feature.entries.find(({ goto }) => goto === scene);
    if (!entry) continue;
    feature.add(homeItemOf(entry.componentKey))(dispatch);
    beginFeature(feature.card, dispatch);
    // The home page puts back what is still to be opened.
    for (const { componentKey } of feature.offers) removeFromHomeExploreSection({ componentKey })(dispatch);
  }
  joinWalk(scene, walk, dispatch);
};
