import { applyMiddleware, combineReducers, legacy_createStore as createStore, type Middleware } from 'redux';

import { storage } from '@/platform/storage';
import { untilTypingPauses } from '@/platform/typing';

import { createCustody } from './custody';
import { keepWaiting, keptDrafts, passDrafts, takeDrafts, watchDrafts, type KeptDrafts } from './drafts';
import { isRecord, parseJson } from './layOver';
import { ownerOf } from './owner';
import { createPersistor } from './persistor';
import type { StoreAction } from './slice';
import { updateStateVersion } from './stateVersion';
import { reducers, syncedTypes, treeFrom, type RootState } from './tree';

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

export const custody = createCustody(store.getState, (tree) => {
  passDrafts(ownerOf(tree));
  replaceTree(tree);
});

/**
 * The phone keeps the drafts in one text with the tree, so that an app that ends at any moment leaves an answer
 * either saved or unsaved, never both. They are no part of the tree, which goes to the backend.
 */
type OnPhone = RootState & { drafts: Record<string, KeptDrafts> };

let latest: { tree: RootState; drafts: KeptDrafts; both: OnPhone } | undefined;

/** The same object for as long as neither changes. */
function withDrafts(tree: RootState): OnPhone {
  const drafts = keptDrafts();
  if (latest?.tree !== tree || latest.drafts !== drafts) {
    latest = { tree, drafts, both: { ...tree, drafts: { [ownerOf(tree)]: drafts } } };
  }
  return latest.both;
}

const takeDraftsOf = (stored: unknown) => takeDrafts(isRecord(stored) && stored.drafts);

export const persistor = createPersistor<OnPhone>(
  {
    getState: () => withDrafts(store.getState()),
    subscribe: (changed) => {
      watchDrafts(() => void untilTypingPauses().then(changed));
      return store.subscribe(changed);
    },
  },
  storage,
  {
    ...custody,
    admit: async (stored) => {
      await takeDraftsOf(stored);
      return custody.admit(stored);
    },
    makeWay: async (text) => {
      await takeDraftsOf(parseJson(text));
      await custody.makeWay(text);
    },
    confirm: async () => {
      await keepWaiting();
      const tree = await custody.confirm();
      return tree && withDrafts(tree);
    },
  },
);
