import { applyMiddleware, combineReducers, legacy_createStore as createStore, type Middleware } from 'redux';

import { storage } from '@/platform/storage';

import { createCustody } from './custody';
import { passDrafts } from './drafts';
import { ownerOf } from './owner';
import { createPersistor } from './persistor';
import { historyOf } from '../merging/history';
import { mergePage, type Known } from '../merging/merge';
import type { StoreAction } from '../slice';
import { updateStateVersion } from './stateVersion';
import { reducers, syncedTypes, treeFrom, type RootState } from '../tree';

/** The profile form is due whenever the count of visits is a multiple of this. */
export const TOTAL_NUMBER_OF_VISIT_INTERVALS = 5;

/** Replaces the whole tree by the action's `payload`. */
export const RootReducerUpdate = { UPDATE_STORE: 'UPDATE_STORE' } as const;

const reduceSlices = combineReducers(reducers);

function rootReducer(tree: RootState | undefined, action: StoreAction): RootState {
  const replacement = action.type === RootReducerUpdate.UPDATE_STORE && treeFrom(action.payload);
  return replacement || reduceSlices(tree, action);
}

const versionStep: Middleware = () => (next) => (action) => {
  if (syncedTypes.has((action as StoreAction).type)) void updateStateVersion();
  return next(action);
};

export const store = createStore(rootReducer, applyMiddleware(versionStep));

const replaceTree = (payload: RootState) => store.dispatch({ type: RootReducerUpdate.UPDATE_STORE, payload });

/** Changes the tree as a whole while its owner goes on using it; what they are in the middle of writing stays. */
export function changeTree(change: (tree: RootState) => RootState): void {
  const tree = change(store.getState());
  if (tree !== store.getState()) replaceTree(tree);
}

/** For a page that copies a list out of the tree, to change it and save it whole. */
export const knownNow = (): Known => historyOf(store.getState());

/** Runs the save of such a page, so that it only takes out what the page had `known`. */
export function storeCopy<Result>(known: Known, save: () => Result): Result {
  const before = store.getState();
  const result = save();
  changeTree((saved) => (saved === before ? saved : mergePage(before, saved, known)));
  return result;
}

export const custody = createCustody(store.getState, async (tree) => {
  await passDrafts(ownerOf(tree));
  replaceTree(tree);
});

export const persistor = createPersistor(store, storage, custody);
