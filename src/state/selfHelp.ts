import type { StoredAnswer } from './answers';
import { bothOnClash, type Meeting } from './joins';
import { LEVEL_OPEN, levelJoins, levelRows, type LevelsState } from './levels';

export const SelfHelpLevels = { LEVEL_1: 'level1', LEVEL_2: 'level2', LEVEL_3: 'level3' } as const;
export type SelfHelpLevel = (typeof SelfHelpLevels)[keyof typeof SelfHelpLevels];

/** An answer to a test, or the lines of a journal entry, a letter or a plan. */
export type SelfHelpResponse = StoredAnswer<string | string[]>;

type Answers = Record<SelfHelpLevel, Record<string, SelfHelpResponse>>;

/** What all seven modules keep; some keep more in their second or third level. */
export type SelfHelpState<Level2 = object, Level3 = object> = LevelsState<Answers> & {
  level2: Level2;
  level3: Level3;
  showMainIntro: boolean;
  showBackButtonModal: boolean;
  /** For other apps. */
  showSelectedMenu: boolean;
};

const level = (isLocked: boolean) => ({ isLocked, progressValue: LEVEL_OPEN, responses: {} });

/**
 * A module nobody has opened yet; `level2` and `level3` are what it keeps there beyond the common part. Outside Self
 * Criticality, a `reminder` is for other apps.
 */
export const selfHelpState = <Level2, Level3>(level2: Level2, level3: Level3): SelfHelpState<Level2, Level3> => ({
  level1: level(false),
  level2: { ...level(true), ...level2 },
  level3: { ...level(true), ...level3 },
  showMainIntro: true,
  showBackButtonModal: false,
  showSelectedMenu: false,
  savedPostersMySpace: { level1: [], level2: [], level3: [] },
});

/** With these alone a level's responses come whole, as a test, a kit or a plan must. A journal says `datedEntries`. */
export const selfHelpJoins = levelJoins(Object.values(SelfHelpLevels));

const textsOf = ({ answer }: SelfHelpResponse) => (Array.isArray(answer) ? answer : []);

/** Joins two lists that go by their places. Either may be the longer one, where another client wrote it. */
export const placeByPlace = (
  leading: readonly string[],
  other: readonly string[],
  both: (text: string | undefined, theirs: string | undefined, at: number) => string,
): string[] =>
  Array.from({ length: Math.max(leading.length, other.length) }, (_, at) => both(leading[at], other[at], at));

/** A response that is a list of the person's own texts. `both` makes one list of two that clash. */
export const ownTexts = <const Place extends string>(
  place: Place,
  both: (leading: string[], other: string[], wasShared: Meeting['wasShared']) => string[],
  items?: (texts: string[]) => string[],
) =>
  bothOnClash<Place, SelfHelpResponse>(
    place,
    (leading, other, wasShared) => ({ ...leading, answer: both(textsOf(leading), textsOf(other), wasShared) }),
    items && ((response) => items(textsOf(response))),
  );

/** The rows of a module; its prefix keeps the actions of the seven apart. */
export const selfHelpRows = <const P extends string>(prefix: P) =>
  [
    ...levelRows<Answers>()({
      prefix: `${prefix}_`,
      saveType: `SAVE_${prefix}_REPORT_TO_MY_SPACE`,
      isProgressSynced: false,
    }),
    {
      type: `${prefix}_SET_SHOW_MAIN_INTRO`,
      creator: 'setShowMainIntro',
      field: 'setIntroValue',
      path: 'showMainIntro',
    },
    {
      type: `${prefix}_SET_SHOW_BACK_BUTTON_MODAL`,
      creator: 'setShowBackButtonModal',
      field: 'setModal',
      path: 'showBackButtonModal',
    },
  ] as const;
