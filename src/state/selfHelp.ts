import type { StoredAnswer } from './answers';
import { LEVEL_OPEN, levelParts, levelRows, type LevelsState } from './levels';
import { itemsAt, type Taking } from './merging/parts';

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
export const selfHelpParts = levelParts(Object.values(SelfHelpLevels));

const textsOf = (response: SelfHelpResponse | undefined): readonly string[] =>
  Array.isArray(response?.answer) ? response.answer.map((text) => text ?? '') : [];

/** A response that is a list of texts. */
export const ownTexts = <const Place extends string, Item>(place: Place, taking: Taking<readonly string[], Item>) =>
  itemsAt<Place, SelfHelpResponse | undefined, Item>(place, {
    ...taking,
    apart: (response) => taking.apart(textsOf(response)),
    together: (items, response) => ({
      prev: null,
      next: null,
      ...response,
      answer: [...taking.together(items, textsOf(response))],
    }),
  });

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
