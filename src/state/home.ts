/*
 * Holds the cards and headings of the home page and the changes that move a feature from suggested
 * to begun. Beginning one takes separate actions for its heading, its suggestion and its card, and
 * none of them sets off the others. Each change picks one list with `changeAt` and passes it
 * through `add` or `remove`, while a comparison function decides which entries count as the same.
 */
import {
  currentHomeSectionHeaders,
  currentInActiveCards,
  type ExploreItem,
  type HomeSectionHeader,
  type HomeSectionItem,
} from './homeCards';
import { namedRecords } from './merging/records';
import { changeAt, sliceFromRows } from './slice';

/** What the home page remembers: what is still suggested, what has been opened, what is left to explore. */
export interface HomeState {
  /** For other apps. */
  activeSection: { ActiveCards: HomeSectionItem[] };
  /**
   * Starts with the four suggestions; the rows below only take cards out of it.
   */
  inActiveSection: { InActiveCards: HomeSectionItem[] };
  barrierSection: { BarrierCards: HomeSectionItem[] };
  selfHelpSection: { SelfHelpCards: HomeSectionItem[] };
  selfDiscoverySection: { SelfDiscoveryCards: HomeSectionItem[] };
  copingCrisisSection: { CopingCrisisCards: HomeSectionItem[] };
  /** Newest first. */
  homeSectionHeaders: HomeSectionHeader[];
  exploreSection: { ExploreCards: ExploreItem[] };
}

export const initialHomeScreenState: HomeState = {
  activeSection: { ActiveCards: [] },
  inActiveSection: { InActiveCards: currentInActiveCards },
  barrierSection: { BarrierCards: [] },
  selfHelpSection: { SelfHelpCards: [] },
  selfDiscoverySection: { SelfDiscoveryCards: [] },
  copingCrisisSection: { CopingCrisisCards: [] },
  homeSectionHeaders: currentHomeSectionHeaders,
  exploreSection: { ExploreCards: [] },
};

/** Enough of an explore card to find it by. */
type ExploreCardId = Pick<ExploreItem, 'componentKey'> & Partial<ExploreItem>;

/**
 * The band alone identifies a heading, so one with other words or colours still counts as present.
 */
const sameHeading = (one: HomeSectionHeader, other: HomeSectionHeader) => one.itemSection === other.itemSection;

/**
 * Asks for no more than the key, so that it serves home cards and explore cards alike.
 */
const sameCard = (one: { componentKey: string }, other: { componentKey: string }) =>
  one.componentKey === other.componentKey;

/** Older trees name a module's card in the language of its day, so the scene it opens counts as well. */
const sameExploreCard = (one: ExploreCardId, other: ExploreCardId) =>
  sameCard(one, other) || (!!one.destination && one.destination === other.destination);

/** Adds an entry unless its like is there. */
const add = <T>(list: T[], entry: T, same: (one: T, other: T) => boolean, place: 'first' | 'last' = 'last') => {
  // The entry already there wins, even if the new one differs in title or progress, and the same
  // list comes back rather than a copy.
  if (list.some((present) => same(present, entry))) return list;
  return place === 'first' ? [entry, ...list] : [...list, entry];
};

/**
 * `Id` is the part of an entry that `same` needs, so an explore card can be removed by its key
 * without the whole card at hand. Every match goes, not just the first.
 */
const remove = <T extends Id, Id>(list: T[], entry: Id, same: (one: Id, other: Id) => boolean) =>
  list.filter((present) => !same(present, entry));

/**
 * Paths into `HomeState`, limited to the four lists that take a begun card.
 */
type ActiveList =
  | 'selfDiscoverySection.SelfDiscoveryCards'
  | 'barrierSection.BarrierCards'
  | 'selfHelpSection.SelfHelpCards'
  | 'copingCrisisSection.CopingCrisisCards';

/**
 * Makes the `change` of a row: the list is fixed when the row is built, and the card comes with
 * the action.
 */
const addCardTo = (list: ActiveList) => (slice: HomeState, card: HomeSectionItem) =>
  changeAt(slice, list, (cards) => add(cards, card, sameCard));

export const home = sliceFromRows(
  initialHomeScreenState,
  [
    {
      type: 'UPDATE_HOME_SECTION_HEADER_ITEMS',
      creator: 'updateHomeSectionHeader',
      fields: ['homeHeaderItem'],
      // Put first to keep the newest on top: beginning self-discovery on a fresh state gives
      // `homeSelfDiscoveryHeader`, then `homeInactiveHeader`.
      change: (slice: HomeState, heading: HomeSectionHeader) =>
        changeAt(slice, 'homeSectionHeaders', (headings) => add(headings, heading, sameHeading, 'first')),
    },
    {
      type: 'REMOVE_SELECTED_SUGGESTED_ITEM',
      creator: 'removeSelectedSuggestedItem',
      fields: ['homeHeaderItem'],
      // Only the key is compared, so the card taken out need not be the same object as the stored
      // one.
      change: (slice: HomeState, card: HomeSectionItem) =>
        changeAt(slice, 'inActiveSection.InActiveCards', (cards) => remove(cards, card, sameCard)),
    },
    {
      type: 'ADD_TO_SELF_DISCOVERY_ACTIVE_SECTION',
      creator: 'addToSDActiveSection',
      fields: ['InactiveItem'],
      change: addCardTo('selfDiscoverySection.SelfDiscoveryCards'),
    },
    {
      type: 'ADD_TO_BARRIERS_ACTIVE_SECTION',
      creator: 'addToBarrierActiveSection',
      fields: ['InactiveItem'],
      change: addCardTo('barrierSection.BarrierCards'),
    },
    {
      type: 'ADD_TO_SELFHELP_ACTIVE_SECTION',
      creator: 'addToSelfHelpActiveSection',
      fields: ['InactiveItem'],
      change: addCardTo('selfHelpSection.SelfHelpCards'),
    },
    {
      type: 'ADD_TO_COPING_CRISIS_ACTIVE_SECTION',
      creator: 'addToCopingCrisisActiveSection',
      fields: ['InactiveItem'],
      change: addCardTo('copingCrisisSection.CopingCrisisCards'),
    },
    {
      type: 'ADD_TO_HOME_EXPLORE_SECTION',
      creator: 'addToHomeExploreSection',
      fields: ['exploreItem'],
      // A card that leads to a scene already listed is not added, even under another key. Two
      // locked levels with a null destination both stay, as long as their keys differ.
      change: (slice: HomeState, card: ExploreItem) =>
        changeAt(slice, 'exploreSection.ExploreCards', (cards) => add(cards, card, sameExploreCard)),
    },
    {
      type: 'REMOVE_FROM_HOME_EXPLORE_SECTION',
      creator: 'removeFromHomeExploreSection',
      fields: ['exploreItem'],
      // If a destination is given, cards under other keys that lead there go too. With just `{
      // componentKey: 'HOME_SD_LEVEL_2' }` the key alone decides.
      change: (slice: HomeState, card: ExploreCardId) =>
        changeAt(slice, 'exploreSection.ExploreCards', (cards) => remove(cards, card, sameExploreCard)),
    },
  ],
  [
    namedRecords('homeSectionHeaders', 'itemSection'),
    namedRecords('selfDiscoverySection', 'componentKey'),
    namedRecords('barrierSection', 'componentKey'),
    namedRecords('selfHelpSection', 'componentKey'),
    namedRecords('copingCrisisSection', 'componentKey'),
  ],
);

export const {
  updateHomeSectionHeader,
  removeSelectedSuggestedItem,
  addToSDActiveSection,
  addToBarrierActiveSection,
  addToSelfHelpActiveSection,
  addToCopingCrisisActiveSection,
  addToHomeExploreSection,
  removeFromHomeExploreSection,
} = home.creators;
