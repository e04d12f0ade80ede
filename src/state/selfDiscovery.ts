/*
 * Holds the answers, progress, level-three cards and reports of a three-level questionnaire, and
 * turns a table of rows into the slice with its action creators. Most rows put one field of an
 * action at a path in the state; the card rows go through `setOnCards`, which copies the cards it
 * changes. The list of parts after the rows tells a merge which places belong together: each
 * level's answers travel with the progress and choices that go with them, so that two phones'
 * answers are not mixed within a level.
 */
import type { ChosenOptions, StoredAnswer } from './answers';
import { isRecord } from './layOver';
import { LEVEL_OPEN, levelRows, mySpacePart, type LevelsState, type MySpaceRecord } from './levels';
import { whole, type Part } from './merging/parts';
import { changeAt, sliceFromRows } from './slice';

const Levels = { LEVEL_1: 'level1', LEVEL_2: 'level2', LEVEL_3: 'level3' } as const;
export type SelfDiscoveryLevel = (typeof Levels)[keyof typeof Levels];

/** Names of the answer sections within levels two and three. */
export const selfDiscoveryLevelSections = {
  DISCOVERING_EMOTIONS: 'DiscoveringEmotionResponse',
  VIGNETTE_SECTIONS: 'VignetteSectionResponse',
  GAD_SECTION: 'GADSectionResponse',
  PHQ_SECTION: 'PHQSectionResponse',
  SUICIDE_RISK_ASSEMENT: 'SuicideSectionResponse',
  WSAS: 'WsasResponse',
} as const;

export const LEVEL_3_HOME = {
  ANXIOUS_CARD: 'anxiousCard',
  LOW_CARD: 'lowCard',
  FUNCTIONING_CARD: 'functioningCard',
  RESULT: 'result',
} as const;
export type Level3Card = (typeof LEVEL_3_HOME)[keyof typeof LEVEL_3_HOME];

/** Which questionnaires level three asks, chosen from the answers of level two. */
export const HomeTypes = { TYPE1: 'type1', TYPE2: 'type2', TYPE3: 'type3' } as const;
export type HomeType = (typeof HomeTypes)[keyof typeof HomeTypes];

export const AlgorithmTypes = { ALGO_NEW: 'newAlgorithm', ALGO_OLD: 'oldAlgorithm' } as const;
export type AlgorithmType = (typeof AlgorithmTypes)[keyof typeof AlgorithmTypes];

export const SDFirstReportChosen = {
  FIRST_REPORT_CHOSEN: 'FIRST_REPORT_CHOSEN',
  SECOND_REPORT_CHOSEN: 'SECOND_REPORT_CHOSEN',
} as const;
/**
 * Taken from the keys, where the types above take the values; it fits the stored text because each
 * key here equals its value.
 */
export type FirstReport = keyof typeof SDFirstReportChosen;

/** Kinds of saved report; My Space keeps the latest of each. */
export const ReportComponents = {
  LEVEL_1_REPORT: 'LEVEL_1_REPORT',
  LEVEL_2_DEPRESSION_REPORT: 'LEVEL_2_DEPRESSION_REPORT',
  LEVEL_2_ANXIETY_REPORT: 'LEVEL_2_ANXIETY_REPORT',
  LEVEL_2_PANIC_DISORDER_REPORT: 'LEVEL2_PANIC_DISORDER_REPORT',
  LEVEL_2_OCD_REPORT: 'LEVEL_2_OCD_REPORT',
  LEVEL_2_SOCIAL_ANXIETY_REPORT: 'LEVEL_2_SOCIAL_ANXIETY_REPORT',
  LEVEL_2_DEFAULT_REPORT: 'LEVEL_2_DEFAULT_REPORT',
  LEVEL_2_COMBINED_VIGNETTE_REPORT: 'LEVEL_2_COMBINED_VIGNETTE_REPORT',
  LEVEL_3_REPORT_FIRST_PART: 'LEVEL_3_REPORT_FIRST_PART',
  LEVEL_3_REPORT_SECOND_PART: 'LEVEL_3_REPORT_SECOND_PART',
} as const;
export type ReportComponent = (typeof ReportComponents)[keyof typeof ReportComponents];

/** A report as its card shows it. What the card's button does is not part of what is kept. */
export interface SavedReport {
  statement: string;
  descriptionText: string;
  level: SelfDiscoveryLevel;
  isDisclaimer?: boolean;
  disclaimerTitle?: string;
  disclaimerBody?: string;
  /** The person told of dark thoughts: where to call stands above the report whenever it is read. */
  urgent?: boolean;
}

interface SavedReportRecord extends MySpaceRecord {
  reportType: ReportComponent;
  reportContent: SavedReport;
}

type Section<Answer = string> = Record<string, StoredAnswer<Answer>>;

/**
 * Level one maps straight to answers, while levels two and three have a layer of named sections in
 * between. Code that looks for answers has to cope with both depths, as `holdsAnswer` does.
 */
type Answers = {
  level1: Section;
  level2: {
    VignetteSectionResponse: Section;
    /** For other apps. */
    DiscoveringEmotionResponse: Section<ChosenOptions>;
  };
  level3: {
    GADSectionResponse: Section;
    PHQSectionResponse: Section;
    WsasResponse: Section;
    SuicideSectionResponse: Section;
  };
};

export interface Level3CardState {
  completed: boolean;
  locked: boolean;
  toRestart: boolean;
}

/**
 * Level three gets `homeState` on top of what every level has. `homeTypeChosen` lies in the same
 * record as the cards but is no card, and stays null until a type is set.
 */
export type SelfDiscoveryState = LevelsState<Answers, SavedReportRecord> & {
  level3: { homeState: Record<Level3Card, Level3CardState> & { homeTypeChosen: HomeType | null } };
  showIntro: boolean;
  /** This and the next two are for other apps. */
  sdLevel1ReportChosen: FirstReport;
  showBackButtonModal: boolean;
  reportAlgorithmType: AlgorithmType;
  /** The two pages of the latest level-three report, as HTML. */
  firstPageReport: string;
  secondPageReport: string;
};

/**
 * All four cards start as this one object, so a change must replace a card with a copy; writing
 * into it would alter the others too.
 */
const untouchedCard: Level3CardState = { completed: false, locked: true, toRestart: false };

/**
 * Only level one starts open. The empty sections of levels two and three hold no answer, so they
 * do not count as a sitting.
 */
export const initialSelfDiscoveryState: SelfDiscoveryState = {
  level1: { isLocked: false, progressValue: LEVEL_OPEN, responses: {} },
  level2: {
    isLocked: true,
    progressValue: LEVEL_OPEN,
    responses: { VignetteSectionResponse: {}, DiscoveringEmotionResponse: {} },
  },
  level3: {
    isLocked: true,
    progressValue: LEVEL_OPEN,
    responses: {
      GADSectionResponse: {},
      PHQSectionResponse: {},
      WsasResponse: {},
      SuicideSectionResponse: {},
    },
    homeState: {
      anxiousCard: untouchedCard,
      lowCard: untouchedCard,
      functioningCard: untouchedCard,
      result: untouchedCard,
      homeTypeChosen: null,
    },
  },
  showIntro: true,
  sdLevel1ReportChosen: SDFirstReportChosen.FIRST_REPORT_CHOSEN,
  showBackButtonModal: false,
  reportAlgorithmType: AlgorithmTypes.ALGO_NEW,
  firstPageReport: '',
  secondPageReport: '',
  savedPostersMySpace: { level1: [], level2: [], level3: [] },
};

/** Sets one flag of one or more cards of the level-three home. */
const setOnCards =
  (flag: keyof Level3CardState) =>
  (slice: SelfDiscoveryState, homeLevel: Level3Card | readonly Level3Card[], value: boolean) =>
    changeAt(slice, 'level3.homeState', (homeState) => {
      // One card and a list of cards are both accepted, since `flat` brings them to one list. With
      // the flag 'locked', the cards ['lowCard', 'result'] and false, both are unlocked and keep
      // their `completed` and `toRestart`.
      const cards = [homeLevel].flat().map((card) => [card, { ...homeState[card], [flag]: value }]);
      // The old record is spread first, so that cards not named and `homeTypeChosen` stay as they
      // were.
      return { ...homeState, ...Object.fromEntries(cards) };
    });

/**
 * Looks for a key named `answer` at any depth; its value does not matter, so an answer that was
 * emptied still counts. `{ VignetteSectionResponse: {} }` gives false, and `{
 * VignetteSectionResponse: { q1: { answer: 'x' } } }` gives true at the third step down. What is
 * no record ends the search with false.
 */
const holdsAnswer = (responses: unknown): boolean =>
  isRecord(responses) && ('answer' in responses || Object.values(responses).some(holdsAnswer));

/**
 * A report is read from all the answers of its level, so they never come from two sittings. Merely opening a level
 * already sets its cards, which is no sitting yet and must not put an end to the one in the backup.
 */
const sitting = <const Place extends string>(responses: Place, ...along: Place[]): Part<Place> => ({
  ...whole(responses, ...along),
  // Only the first value is searched, so the responses must stay the first place of the part. Once
  // they hold an answer all values count, and a change of progress or of a card alone is then a
  // change of the sitting. When both sides have changed, `both` from `whole` keeps ours entire.
  essence: (values) => (holdsAnswer((values as unknown[])[0]) ? values : null),
});

/**
 * In a row, `field` names what the action carries and `path` where it goes: `setIntroValue` ends
 * up in `showIntro`. The two `fields` of a card row stand in the order in which `setOnCards` takes
 * its arguments, so they must not be swapped. Both report pages form one part, because pages from
 * two different reports would not fit together.
 */
export const selfDiscovery = sliceFromRows(
  initialSelfDiscoveryState,
  [
    ...levelRows<Answers, SavedReportRecord>()({
      prefix: '',
      saveType: 'SAVE_SD_REPORT_TO_MY_SPACE',
      isProgressSynced: true,
    }),
    { type: 'SET_SHOW_MAIN_INTRO', creator: 'setShowMainIntro', field: 'setIntroValue', path: 'showIntro' },
    {
      type: 'SET_SHOW_BACK_BUTTON_MODAL',
      creator: 'setShowBackButtonModal',
      field: 'setModal',
      path: 'showBackButtonModal',
    },
    {
      type: 'SET_SD_FIRST_REPORT_CHOSEN',
      creator: 'setLevel1SDReportChosen',
      field: 'reportType',
      path: 'sdLevel1ReportChosen',
      synced: true,
    },
    {
      type: 'SET_LEVEL3_REPORT_ALGORITHMTYPE',
      creator: 'setLevel3AlgorithmType',
      field: 'algorithmType',
      path: 'reportAlgorithmType',
      synced: true,
    },
    {
      type: 'SET_LEVEL3_HOME_TYPE_CHOSEN',
      creator: 'setLevel3HomeTypeChosen',
      field: 'homeLevel',
      path: 'level3.homeState.homeTypeChosen',
      synced: true,
    },
    {
      type: 'SAVE_FIRST_PAGE_REPORT_LEVEL3',
      creator: 'saveLevel3FirstReport',
      field: 'firstPageReport',
      path: 'firstPageReport',
    },
    {
      type: 'SAVE_SECOND_PAGE_REPORT_LEVEL3',
      creator: 'saveLevel3SecondReport',
      field: 'secondPageReport',
      path: 'secondPageReport',
    },
    {
      type: 'SET_LEVEL3_LOCKED_STATE',
      creator: 'setLevel3HomeLockedState',
      fields: ['homeLevel', 'lockedState'],
      change: setOnCards('locked'),
    },
    {
      type: 'SET_LEVEL3_COMPLETED_STATE',
      creator: 'setLevel3HomeCompletedState',
      fields: ['homeLevel', 'completedState'],
      change: setOnCards('completed'),
    },
    {
      type: 'SET_RESTART_STATE',
      creator: 'setLevel3HomeRestartStatus',
      fields: ['homeLevel', 'toRestart'],
      change: setOnCards('toRestart'),
    },
  ],
  [
    mySpacePart,
    sitting('level1.responses', 'level1.progressValue', 'sdLevel1ReportChosen'),
    sitting('level2.responses', 'level2.progressValue'),
    sitting('level3.responses', 'level3.progressValue', 'level3.homeState', 'reportAlgorithmType'),
    whole('firstPageReport', 'secondPageReport'),
  ],
);

/**
 * `saveToMySpace` has no row of its own above; it comes with `levelRows` and gets another name
 * here. The creators for the intro and the back-button modal are reached through
 * `selfDiscovery.creators`.
 */
export const {
  saveToMySpace: setSaveReportMySpace,
  setLevel1SDReportChosen,
  setLevel3AlgorithmType,
  setLevel3HomeTypeChosen,
  saveLevel3FirstReport,
  saveLevel3SecondReport,
  setLevel3HomeLockedState,
  setLevel3HomeCompletedState,
  setLevel3HomeRestartStatus,
} = selfDiscovery.creators;
