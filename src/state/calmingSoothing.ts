import { selfHelpJoins, selfHelpRows, selfHelpState } from './selfHelp';
import { sliceFromRows } from './slice';

export const initialCalmingSoothingState = selfHelpState({}, { reminder: '' });

export const calmingSoothing = sliceFromRows(initialCalmingSoothingState, selfHelpRows('CS'), selfHelpJoins);

export const { types: CalmingSoothingActionTypes, reducer: calmingSoothingReducer } = calmingSoothing;
export const {
  setLockedState,
  setProgressValue,
  setResponse,
  saveToMySpace: setSaveReportCSMySpace,
  setShowMainIntro,
  setShowBackButtonModal,
} = calmingSoothing.creators;
