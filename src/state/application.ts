import { thisPhoneOnly } from './joins';
import type { Past } from './past';
import { sliceFromRows } from './slice';

/** The fingerprints of those parts of a tree that are not as in a fresh start. */
export type Marks = Record<string, string>;

/** By the names of their parts, a fingerprint of each item in a list that can lose some. */
export type Items = Record<string, Record<string, string>>;

/**
 * Where a tree comes from. It lies in the tree, so that the two are never stored apart. Another client that takes the
 * tree over hands it back unchanged, which tells what that client began from.
 */
export interface Lineage {
  /** Of the backup that the tree grew from; 0 while it has met none. */
  version: number;
  /** How the parts looked then: they tell what has changed since. */
  marks: Marks;
  past: Record<string, Past>;
  /** What stood in their lists then. */
  items: Items;
  /**
   * What another client was last seen to have there, and in which version. It is known by the version that it took over,
   * from which it counts on.
   */
  guest: { began: number; last: number; items: Items };
  /**
   * The parts that were newer than in that backup, with the look that it has there: another client had written over them,
   * or no answer to their upload came.
   */
  ahead: Marks;
  /** The fingerprint of the tree set aside that was last joined in. */
  takenIn: string;
}

/** What the root chooser decides by. */
interface ApplicationState {
  /** For other apps. */
  lastTimeStateUpdated: string;
  isExpert: boolean;
  shouldShowFre: boolean;
  shouldShowSelectLanguage: boolean;
  shouldShowExpertFre: boolean;
  isUserDemographicSaved: boolean;
  lineage: Lineage;
}

export const currentAppState: ApplicationState = {
  lastTimeStateUpdated: new Date().toISOString(),
  isExpert: false,
  shouldShowFre: true,
  shouldShowSelectLanguage: true,
  shouldShowExpertFre: true,
  isUserDemographicSaved: false,
  lineage: {
    version: 0,
    marks: {},
    past: {},
    items: {},
    guest: { began: 0, last: 0, items: {} },
    ahead: {},
    takenIn: '',
  },
};

export const application = sliceFromRows(
  currentAppState,
  [
    { type: 'SET_SHOULD_SHOW_FRE', creator: 'setShowFreScreen', field: 'shouldShowFre', path: 'shouldShowFre' },
    {
      type: 'SET_SHOULD_SHOW_SELECT_LANGUAGE',
      creator: 'setShowSelectLanguageScreen',
      field: 'shouldShowSelectLanguage',
      path: 'shouldShowSelectLanguage',
    },
    {
      type: 'EXPERT_SET_SHOULD_SHOW_FRE',
      creator: 'setShowExpertFreScreen',
      field: 'shouldShowExpertFre',
      path: 'shouldShowExpertFre',
    },
    {
      type: 'SAVE_USER_DEMOGRAPHIC_INFO',
      creator: 'setSaveUserDemographicInfo',
      field: 'isSaved',
      path: 'isUserDemographicSaved',
    },
    { type: 'IS_USER_THERAPIST', creator: 'setIsUserTherapist', field: 'isExpert', path: 'isExpert' },
  ],
  [thisPhoneOnly('lastTimeStateUpdated', 'isExpert', 'lineage')],
);

export const { setShowFreScreen, setShowSelectLanguageScreen, setShowExpertFreScreen, setSaveUserDemographicInfo } =
  application.creators;
