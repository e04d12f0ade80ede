import {
  HomeComponents,
  currentInActiveCards,
  removeSelectedSuggestedItem,
  updateHomeSectionHeader,
  type Dispatch,
  type HomeSectionItem,
} from '@/state';

/** The card with which a feature is begun, and the heading that comes with it. */
const cardOf = (key: string): HomeSectionItem => {
  const card = currentInActiveCards.find(({ componentKey }) => componentKey === key);
  if (!card) throw new Error(`No card begins ${key}`);
  return card;
};

export const selfDiscoveryActiveItem = cardOf(HomeComponents.SELF_DISCOVERY);
export const breakingBarrierActiveItem = cardOf(HomeComponents.BREAKING_BARRIERS);
export const copingCrisisActiveItem = cardOf(HomeComponents.COPING_WITH_CRISIS);
export const selfHelpActiveItem = cardOf(HomeComponents.SELF_HELP);

/** The feature gets its band on the home page, and is suggested there no more. */
export const beginFeature = (card: HomeSectionItem, dispatch: Dispatch): void => {
  if (card.sectionHeaderRepresentative) updateHomeSectionHeader(card.sectionHeaderRepresentative)(dispatch);
  removeSelectedSuggestedItem(card)(dispatch);
};
