import { thisPhoneOnly } from './merging/parts';
import { sliceFromRows } from './slice';

/**
 * By which changes a tree came to be; `merging/merge.ts` says what for. It lies in the tree, so that the two are never
 * stored apart.
 */
export interface History {
  /** This phone's name among the authors of changes. */
  author: string;
  /** Each author's last change that the tree knows. They count their own. */
  seen: Record<string, number>;
  /** For each item, by its look, the change by which it came: "author.count". */
  cameBy: Record<string, string>;
  /** Whether the backup that was last met has seen less. */
  isAhead: boolean;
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
  history: History;
}

export const currentAppState: ApplicationState = {
  lastTimeStateUpdated: new Date().toISOString(),
  isExpert: false,
  shouldShowFre: true,
  shouldShowSelectLanguage: true,
  shouldShowExpertFre: true,
  isUserDemographicSaved: false,
  history: { author: '', seen: {}, cameBy: {}, isAhead: false },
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
  [thisPhoneOnly('lastTimeStateUpdated', 'isExpert', 'history')],
);

export const { setShowFreScreen, setShowSelectLanguageScreen, setShowExpertFreScreen, setSaveUserDemographicInfo } =
  application.creators;
