import { datedEntries } from './joins';
import { selfHelpJoins, selfHelpRows, selfHelpState } from './selfHelp';
import { sliceFromRows } from './slice';

export const initialNegativeThoughtsState = selfHelpState({}, {});

export const negativeThoughts = sliceFromRows(initialNegativeThoughtsState, selfHelpRows('NT'), [
  ...selfHelpJoins,
  datedEntries('level2.responses'),
]);

export const { types: NegativeThoughtsActionTypes, reducer: negativeThoughtsReducer } = negativeThoughts;
export const {
  setLockedState,
  setProgressValue,
  setResponse,
  saveToMySpace: setSaveReportNTMySpace,
  setShowMainIntro,
  setShowBackButtonModal,
} = negativeThoughts.creators;
