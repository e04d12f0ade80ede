import { selfHelpRows, selfHelpState } from './selfHelp';
import { sliceFromRows } from './slice';

export const initialBehaviouralActivationState = selfHelpState({}, { reminder: '' });

export const behaviouralActivation = sliceFromRows(initialBehaviouralActivationState, selfHelpRows('BA'));

export const { types: BehaviouralActivationActionTypes, reducer: behaviouralActivationReducer } = behaviouralActivation;
export const {
  setLockedState,
  setProgressValue,
  setResponse,
  saveToMySpace: setSaveReportBAMySpace,
  setShowMainIntro,
  setShowBackButtonModal,
} = behaviouralActivation.creators;
