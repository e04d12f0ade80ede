/**
 * The slices with levels all name their creators alike. Take those from the slice,
 * `managingWorry.creators.setProgressValue`, or from its own file.
 */
export * from './application';
export { createDraft, type Draft } from './drafts';
export * from './levels';
export * from './selfHelp';
export type { Dispatch, StoreAction } from './slice';
export * from './stateVersion';
export * from './store';
export { initialState, treeFrom, type RootState } from './tree';
export * from './user';

export { selfCriticality, SelfCriticalityActionTypes } from './selfCriticality';
export { managingWorry, ManagingWorryActionTypes } from './managingWorry';
export { negativeThoughts, NegativeThoughtsActionTypes } from './negativeThoughts';
export { calmingSoothing, CalmingSoothingActionTypes } from './calmingSoothing';
export { managingAnger, ManagingAngerActionTypes } from './managingAnger';
export { behaviouralActivation, BehaviouralActivationActionTypes } from './behaviouralActivation';
export { managingAnxiety, ManagingAnxietyActionTypes } from './managingAnxiety';
