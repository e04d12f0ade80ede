import { addToHomeExploreSection, removeFromHomeExploreSection, type HomeState } from '@/state/home';
import type { Dispatch } from '@/state/slice';
import type { RootState } from '@/state/tree';
import type { HomeEntry } from './entries';
import { exploreItemOf, homeFeatures, type HomeFeature } from './features';

type Discovery = RootState['selfDiscoveryState'];

/** Offers what a feature still holds, as soon as something of it has been opened. */
const offer = (feature: HomeFeature, home: HomeState, dispatch: Dispatch, selfDiscoveryState?: Discovery): void => {
  const opened = feature.opened(home).map(({ componentKey }) => componentKey);
  if (!opened.length) return;
  for (const entry of feature.offers) {
    if (opened.includes(entry.componentKey)) continue;
    const locked = !!selfDiscoveryState && !!feature.isLocked?.(entry, { selfDiscoveryState });
    addToHomeExploreSection(exploreItemOf(feature, entry, locked))(dispatch);
  }
};

/** Takes a feature's cards out of the strip; the home page puts back those that are still to be opened. */
const refresh = (feature: HomeFeature, dispatch: Dispatch): void =>
  feature.offers.forEach(({ componentKey }) => removeFromHomeExploreSection({ componentKey })(dispatch));

export const AddBarrierCardsToExplore = (home: HomeState, dispatch: Dispatch) =>
  offer(homeFeatures.barriers, home, dispatch);
export const AddSelfDiscoveryCardstoExplore = (state: Discovery, home: HomeState, dispatch: Dispatch) =>
  offer(homeFeatures.selfDiscovery, home, dispatch, state);
export const AddCrisisCardsToExplore = (home: HomeState, dispatch: Dispatch) =>
  offer(homeFeatures.crisis, home, dispatch);
/** Other clients know the card of a module by its name in the language of the day. */
export const AddSelfHelpToExplore = (home: HomeState, dispatch: Dispatch, nameOf = ({ title }: HomeEntry) => title) => {
  const { selfHelp } = homeFeatures;
  if (!selfHelp.opened(home).length) return;
  for (const entry of selfHelp.offers) {
    const cards = home.exploreSection.ExploreCards.filter(({ destination }) => destination === entry.goto);
    // Where the other client is in another language, it put its own card behind ours, and looks for that one.
    const doubles = cards.slice(0, -1).map(({ componentKey }) => componentKey);
    // Earlier versions stored it under a key of their own, which those clients take for another card.
    for (const componentKey of [entry.componentKey, ...doubles]) {
      removeFromHomeExploreSection({ componentKey })(dispatch);
    }
    addToHomeExploreSection({ ...exploreItemOf(selfHelp, entry, false), componentKey: nameOf(entry) })(dispatch);
  }
};

/** A feature's own menu runs its refresh right after it has opened a level or barrier. */
export const sdExploreRefresh = (dispatch: Dispatch) => refresh(homeFeatures.selfDiscovery, dispatch);
export const barrierExploreRefresh = (dispatch: Dispatch) => refresh(homeFeatures.barriers, dispatch);
export const ccExploreRefresh = (dispatch: Dispatch) => refresh(homeFeatures.crisis, dispatch);
