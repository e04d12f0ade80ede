/**
 * Some creators are named alike in several slices, such as `setProgressValue`: take those from the slice,
 * `managingWorry.creators.setProgressValue`, or from its own file. All else is here by its name.
 */
export * from './answers';
export * from './application';
export { createDraft, watchDrafts, type Draft } from './drafts';
export * from './helplines';
export * from './home';
export * from './homeCards';
export type { DatedEntries } from './merging/journal';
export * from './letters';
export * from './levels';
export * from './littleActs';
export * from './selfHelp';
export type { Dispatch } from './slice';
export * from './stateVersion';
export * from './store';
export { initialState, treeFrom, type RootState } from './tree';
export * from './user';

export { behaviouralActivation } from './behaviouralActivation';
export {
  breakingBarriers,
  BreakingBarrierTypes,
  setBarrierResponse,
  setBBReportMySpace,
  setClientVideoWatched,
  setCompletedBarrierState,
  setCurrentBarrierIndex,
  setExpertVideoWatched,
  setOptionSelectedState,
  setSavedPostersState,
  setSectionCompleted,
  setSectionTitle,
  setSelectedBarrierList,
  setShowMenu,
  setShowSelectedMenu,
  setTransitComponentList,
  type BarrierRecord,
  type BreakingBarrierState,
  type BreakingBarrierType,
} from './breakingBarriers';
export { calmingSoothing } from './calmingSoothing';
export {
  copingWithCrisis,
  crisisResponseLevelSections,
  PosterComponents,
  setCCReportMySpace,
  setCrisisResponse,
  setMySpaceAlert,
  type CopingWithCrisisState,
  type CrisisLevel,
  type CrisisPlanResponses,
} from './copingWithCrisis';
export { managingAnger } from './managingAnger';
export { managingAnxiety } from './managingAnxiety';
export { managingWorry } from './managingWorry';
export { negativeThoughts } from './negativeThoughts';
export { JournalValues, selfCriticality } from './selfCriticality';
export {
  AlgorithmTypes,
  HomeTypes,
  LEVEL_3_HOME,
  ReportComponents,
  saveLevel3FirstReport,
  saveLevel3SecondReport,
  SDFirstReportChosen,
  selfDiscovery,
  selfDiscoveryLevelSections,
  setLevel1SDReportChosen,
  setLevel3AlgorithmType,
  setLevel3HomeCompletedState,
  setLevel3HomeLockedState,
  setLevel3HomeRestartStatus,
  setLevel3HomeTypeChosen,
  setSaveReportMySpace,
  type AlgorithmType,
  type HomeType,
  type Level3Card,
  type ReportComponent,
  type SavedReport,
  type SelfDiscoveryLevel,
  type SelfDiscoveryState,
} from './selfDiscovery';
