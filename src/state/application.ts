import { sliceFromRows } from './slice';

/** What the root chooser decides by. */
export interface ApplicationState {
  lastTimeStateUpdated: string;
  isExpert: boolean;
  shouldShowFre: boolean;
  shouldShowSelectLanguage: boolean;
  shouldShowExpertFre: boolean;
  isUserDemographicSaved: boolean;
}

export const currentAppState: ApplicationState = {
  lastTimeStateUpdated: new Date().toISOString(),
  isExpert: false,
  shouldShowFre: true,
  shouldShowSelectLanguage: true,
  shouldShowExpertFre: true,
  isUserDemographicSaved: false,
};

export const application = sliceFromRows(currentAppState, [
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
]);

export const { reducer: appReducer } = application;
export const {
  setShowFreScreen,
  setShowSelectLanguageScreen,
  setShowExpertFreScreen,
  setSaveUserDemographicInfo,
  setIsUserTherapist,
} = application.creators;
