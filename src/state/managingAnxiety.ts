import { selfHelpRows, selfHelpState } from './selfHelp';
import { sliceFromRows } from './slice';

export const initialManagingAnxietyState = selfHelpState({}, { reminder: '' });

export const managingAnxiety = sliceFromRows(initialManagingAnxietyState, selfHelpRows('MX'));

export const { types: ManagingAnxietyActionTypes, reducer: managingAnxietyReducer } = managingAnxiety;
export const {
  setLockedState,
  setProgressValue,
  setResponse,
  saveToMySpace: setSaveReportMXMySpace,
  setShowMainIntro,
  setShowBackButtonModal,
} = managingAnxiety.creators;
