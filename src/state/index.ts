/**
 * Some creators are named alike in several slices, such as `setProgressValue`: take those from the slice,
 * `managingWorry.creators.setProgressValue`. All else is here by its name.
 */
export * from './answers';
export * from './application';
export * from './behaviouralActivation';
export * from './breakingBarriers';
export * from './calmingSoothing';
export * from './copingWithCrisis';
export { createDraft, watchDrafts, type Draft } from './keeping/drafts';
export * from './helplines';
export * from './home';
export * from './homeCards';
export * from './letters';
export * from './levels';
export * from './littleActs';
export * from './managingAnger';
export * from './managingAnxiety';
export * from './managingWorry';
export type { DatedEntries } from './merging/journal';
export type { Known } from './merging/merge';
export * from './negativeThoughts';
export * from './selfCriticality';
export * from './selfDiscovery';
export * from './selfHelp';
export type { Dispatch } from './slice';
export * from './keeping/stateVersion';
export * from './keeping/store';
export { initialState, treeFrom, type RootState } from './tree';
export * from './user';
