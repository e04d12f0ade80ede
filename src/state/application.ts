import { thisPhoneOnly } from './joins';
import { sliceFromRows } from './slice';

/** Where a tree comes from. It lies in the tree, so that the two are never stored apart. */
export interface Lineage {
  /** Of the backend's copy that the tree grew from; 0 while it has met none. */
  version: number;
  /** The fingerprints of that copy's parts: they tell what has changed here since. */
  marks: Record<string, string>;
  /** The fingerprint of the tree set aside that was last joined in. */
  takenIn: string;
}

/** What the root chooser decides by. */
export interface ApplicationState {
  /** Only other apps on the same backup read it. */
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
  lineage: { version: 0, marks: {}, takenIn: '' },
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
