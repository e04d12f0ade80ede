/*
 * Holds the state of the walk through the barriers: which are chosen, which are done, what was
 * answered and what was saved. One table of rows turns into the slice and its action creators.
 * Most rows put one value at one path; the answers and the saved records have their own `change`,
 * because they touch a single barrier and must keep the others. The last list tells the merging
 * how to treat each part when two trees meet. Barriers are keyed by title throughout, so the
 * stored keys, the lists and the types all hang on the same strings.
 */
import type { ChosenOptions, StoredAnswer } from './answers';
import { keepLatest, type MySpaceRecord } from './levels';
import { eachAnswer, whole } from './merging/parts';
import { namedRecords } from './merging/records';
import { changeAt, sliceFromRows } from './slice';

/** The barriers by their English titles, which name them everywhere in the stored tree. */
export const BreakingBarrierTypes = {
  BARRIER_ONE: 'It’s just a passing phase',
  BARRIER_TWO: 'Prefer help from family or friends',
  BARRIER_THREE: 'Counselling will mean I’m weak',
  BARRIER_FOUR: 'Afraid how it affects my job or family',
  BARRIER_FIVE: 'Fear of negative labels',
  BARRIER_SIX: 'Difficult to get support to seek help',
  BARRIER_SEVEN: 'Others don’t think it’s a problem',
  BARRIER_EIGHT: 'Talking might make it worse',
  BARRIER_NINE: 'Dislike talking about my feelings',
  BARRIER_TEN: 'Doubts about treatment options',
  BARRIER_ELEVEN: 'Afraid to consult a professional again',
  BARRIER_TWELVE: 'Doubtful if therapy helps',
  BARRIER_THIRTEEN: 'I don’t trust therapists',
  BARRIER_FOURTEEN: 'Inaccessibility of services',
  BARRIER_FIFTEEN: 'Professional help is costly',
  BARRIER_SIXTEEN: 'No time to consult',
  BARRIER_SEVENTEEN: 'Difficult to leave home',
} as const;
/**
 * The titles are stored as keys and as list items, so a changed spelling, even of a curly
 * apostrophe, would no longer match what a person already has.
 */
export type BreakingBarrierType = (typeof BreakingBarrierTypes)[keyof typeof BreakingBarrierTypes];

const { BARRIER_FOUR, BARRIER_TEN, BARRIER_SIXTEEN } = BreakingBarrierTypes;

/** Only three barriers keep answers; two of them under their own title once more. */
type AnswersOf<Barrier extends BreakingBarrierType> = Barrier extends typeof BARRIER_FOUR
  ? { firstTextInput?: Partial<StoredAnswer>; secondTextInput?: Partial<StoredAnswer> }
  : Barrier extends typeof BARRIER_TEN
    ? { [BARRIER_TEN]: Record<string, StoredAnswer<ChosenOptions>> }
    : Barrier extends typeof BARRIER_SIXTEEN
      ? { [BARRIER_SIXTEEN]: Record<string, StoredAnswer> }
      : object;

/**
 * One pair of arguments for each barrier, so that a barrier can only be given answers of its own
 * shape.
 */
type Response = {
  [Barrier in BreakingBarrierType]: [level: Barrier, response: Partial<AnswersOf<Barrier>>];
}[BreakingBarrierType];

/** A completed barrier as My Space lists it. */
export interface BarrierRecord extends MySpaceRecord {
  pageType: BreakingBarrierType;
}

/**
 * No row moves a barrier from one list to another: `selectedBarriers` and `completedBarriers` are
 * set by separate actions, and whoever finishes a barrier has to send both.
 */
export interface BreakingBarrierState {
  showIntro: boolean;
  /** For other apps. */
  showBackButtonModal: boolean;
  showMenu: boolean;
  /** For other apps. */
  showSelectedMenu: boolean;
  /** Barriers still to do. */
  selectedBarriers: BreakingBarrierType[];
  /** The chosen group, completed barriers included. */
  showSelectedBarriersList: BreakingBarrierType[];
  /** Title of the chosen group, as a list of one. */
  sectionTitle: string[];
  /** Titles of the finished groups. */
  sectionCompletedList: string[];
  completedBarriers: BreakingBarrierType[];
  savedPosters: BreakingBarrierType[];
  /** For other apps. */
  transitComponentList: string[];
  expertVideoWatched: boolean;
  clientVideoWatched: boolean;
  /** Place in `showSelectedBarriersList` of the barrier being walked. For other apps. */
  currentBarrierIndex: number;
  savedBarrierPages: Record<BreakingBarrierType, BarrierRecord[]>;
  /**
   * Every barrier has an entry, even one that keeps no answers, because `setBarrierResponse` reads
   * `barriersState[barrier].responses` without a check.
   */
  barriersState: { [Barrier in BreakingBarrierType]: { responses: AnswersOf<Barrier> } };
}

const barriers = Object.values(BreakingBarrierTypes);

/**
 * Calls `entry` anew for each barrier, so that no two share one list or object. The cast is needed
 * because `Object.fromEntries` forgets which keys it was given.
 */
const forEachBarrier = <T>(entry: (barrier: BreakingBarrierType) => T) =>
  Object.fromEntries(barriers.map((barrier) => [barrier, entry(barrier)])) as Record<BreakingBarrierType, T>;

/**
 * In `barriersState` the two entries written out come after the spread and replace its empty ones.
 * Put before it, they would be lost, and with them the inner record that their types promise.
 */
export const initialBreakingBarrierState: BreakingBarrierState = {
  showIntro: true,
  showBackButtonModal: false,
  showMenu: true,
  showSelectedMenu: true,
  selectedBarriers: [],
  showSelectedBarriersList: [],
  sectionTitle: [],
  sectionCompletedList: [],
  completedBarriers: [],
  savedPosters: [],
  transitComponentList: [],
  expertVideoWatched: false,
  clientVideoWatched: false,
  currentBarrierIndex: 0,
  savedBarrierPages: forEachBarrier(() => []),
  barriersState: {
    ...forEachBarrier(() => ({ responses: {} })),
    [BARRIER_TEN]: { responses: { [BARRIER_TEN]: {} } },
    [BARRIER_SIXTEEN]: { responses: { [BARRIER_SIXTEEN]: {} } },
  },
};

export const breakingBarriers = sliceFromRows(
  initialBreakingBarrierState,
  [
    { type: 'BB_SET_SHOW_MAIN_INTRO', creator: 'setShowMainIntro', field: 'setIntroValue', path: 'showIntro' },
    { type: 'BB_SET_SHOW_MENU', creator: 'setShowMenu', field: 'setMenuValue', path: 'showMenu' },
    {
      type: 'BB_SET_SHOW_SELECTED_MENU',
      creator: 'setShowSelectedMenu',
      field: 'setMenuValue',
      path: 'showSelectedMenu',
    },
    {
      type: 'BB_SET_EXPERT_VIDEO_WATCHED',
      creator: 'setExpertVideoWatched',
      field: 'setExpertVideoValue',
      path: 'expertVideoWatched',
      synced: true,
    },
    {
      type: 'BB_SET_CLIENT_VIDEO_WATCHED',
      creator: 'setClientVideoWatched',
      field: 'setClientVideoValue',
      path: 'clientVideoWatched',
      synced: true,
    },
    {
      type: 'BB_SET_OPTION_SELECTED_STATE',
      creator: 'setOptionSelectedState',
      field: 'barrierList',
      path: 'selectedBarriers',
    },
    {
      type: 'BB_SET_SELECTED_BARRIER_LIST',
      creator: 'setSelectedBarrierList',
      field: 'showSelectedBarriersList',
      path: 'showSelectedBarriersList',
    },
    {
      type: 'BB_SET_OPTION_SECTION_TITLE',
      creator: 'setSectionTitle',
      field: 'sectionList',
      path: 'sectionTitle',
    },
    {
      type: 'BB_SET_BARRIERS_SECTION_COMPLETED',
      creator: 'setSectionCompleted',
      field: 'sectionCompletedList',
      path: 'sectionCompletedList',
    },
    {
      type: 'BB_SET_COMPLETED_BARRIER_STATE',
      creator: 'setCompletedBarrierState',
      field: 'barrierList',
      path: 'completedBarriers',
      synced: true,
    },
    {
      type: 'BB_SET_SAVED_POSTER_STATE',
      creator: 'setSavedPostersState',
      field: 'postersList',
      path: 'savedPosters',
      synced: true,
    },
    {
      type: 'BB_SET_CURRENT_BARRIER_INDEX',
      creator: 'setCurrentBarrierIndex',
      field: 'barrierIndex',
      path: 'currentBarrierIndex',
    },
    {
      type: 'BB_SET_TRANSIT_COMPONENT_LIST',
      creator: 'setTransitComponentList',
      field: 'transitComponentList',
      path: 'transitComponentList',
    },
    {
      type: 'BB_SET_BARRIER_RESPONSE',
      creator: 'setBarrierResponse',
      fields: ['level', 'response'],
      // The answers are merged one level deep. For `BARRIER_FOUR`, a response with only
      // `secondTextInput` leaves a stored `firstTextInput` alone. For `BARRIER_TEN` and
      // `BARRIER_SIXTEEN` that level is the title itself: if question 1 is stored and the response
      // holds only question 2 under the title, question 1 is gone. Callers must therefore pass the
      // full record of those two.
      change: (slice: BreakingBarrierState, ...[barrier, response]: Response) =>
        changeAt(slice, 'barriersState', (barriersState) => ({
          ...barriersState,
          [barrier]: { responses: { ...barriersState[barrier].responses, ...response } },
        })),
      synced: true,
    },
    {
      type: 'BB_SAVE_TO_MY_SPACE',
      creator: 'setBBReportMySpace',
      fields: ['levelNumber', 'posterResponses'],
      // The arguments follow the order of `fields`: the barrier travels as `levelNumber` and its
      // record as `posterResponses`. `keepLatest` sees this barrier's list alone, and the spread
      // carries the other lists over untouched.
      change: (slice: BreakingBarrierState, barrier: BreakingBarrierType, record: BarrierRecord) =>
        changeAt(slice, 'savedBarrierPages', (pages) => ({
          ...pages,
          [barrier]: keepLatest(pages[barrier], record),
        })),
    },
  ],
  [
    namedRecords('completedBarriers'),
    namedRecords('sectionCompletedList'),
    namedRecords('savedPosters'),
    namedRecords('savedBarrierPages', 'pageType'),
    whole('selectedBarriers', 'showSelectedBarriersList', 'sectionTitle', 'currentBarrierIndex', 'showMenu'),
    eachAnswer('barriersState'),
  ],
);

/**
 * Each name has to match a `creator` in the rows above. `setShowMainIntro` is not among them and
 * is reached through `breakingBarriers.creators`.
 */
export const {
  setShowMenu,
  setShowSelectedMenu,
  setExpertVideoWatched,
  setClientVideoWatched,
  setOptionSelectedState,
  setSelectedBarrierList,
  setSectionTitle,
  setSectionCompleted,
  setCompletedBarrierState,
  setSavedPostersState,
  setCurrentBarrierIndex,
  setTransitComponentList,
  setBarrierResponse,
  setBBReportMySpace,
} = breakingBarriers.creators;
