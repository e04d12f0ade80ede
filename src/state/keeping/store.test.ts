/*
 * Runs the real store against an in-memory storage, to check how it counts changes for the backup
 * and how it takes in a replacement tree. The store, the persistor and the storage are single
 * instances that all tests here share, so the tree and the counter are reset before each test.
 * Steps are functions that take `dispatch`, and the same two lists of them serve several tests.
 */
import { beforeEach, expect, it, vi } from 'vitest';

import { storage } from '@/platform/storage';

import {
  BreakingBarrierTypes,
  breakingBarriers,
  copingWithCrisis,
  initialState,
  managingWorry,
  persistor,
  RootReducerUpdate,
  selfDiscovery,
  setBarrierResponse,
  setBBReportMySpace,
  setCCReportMySpace,
  setClientVideoWatched,
  setCompletedBarrierState,
  setCrisisResponse,
  setExpertVideoWatched,
  setHelplineNumbers,
  setLetterReadState,
  setLetterState,
  setLevel1SDReportChosen,
  setLevel3AlgorithmType,
  setLevel3HomeTypeChosen,
  setLoginStatus,
  setSavedPostersState,
  setSaveReportMySpace,
  setUserInfo,
  STATE_VERSION_KEY,
  store,
} from '../index';

// Vitest hoists this call above the imports, so the store already gets the memory storage when it
// is created. The factory therefore loads its helper with a dynamic import.
vi.mock('@/platform/storage', async () => {
  const { memoryStorage } = await import('../testing');
  return { storage: memoryStorage() };
});

const replaceTree = (payload: unknown) => store.dispatch({ type: RootReducerUpdate.UPDATE_STORE, payload });

beforeEach(async () => {
  // Importing the store has already started a load; it must settle first, or it could still act on
  // the tree during a test.
  await persistor.restored;
  replaceTree(initialState);
  // A missing counter reads as 0, so the first counted change stores 1.
  await storage.remove(STATE_VERSION_KEY);
});

const timeofUpdate = '2026-01-05T10:00:00.000Z';
const report = { statement: '<p>Report</p>', descriptionText: '', level: 'level1' } as const;

/**
 * The number of entries matters: the counting test expects exactly 17. `setLetterState(null)`
 * leaves the letters as they are and still counts, because the middleware looks only at the
 * action's type.
 */
const counted = [
  copingWithCrisis.creators.setProgressValue('cclevel2', 100),
  setCrisisResponse('cclevel3', { crisisStoreContact: { CRISIS_CONTACT_ONE: { answer: '14416' } } }),
  setCCReportMySpace('cclevel1', { timeofUpdate }),
  selfDiscovery.creators.setProgressValue('level1', 100),
  selfDiscovery.creators.setResponse('level1', { 1: { answer: 'Often' } }),
  setSaveReportMySpace('level1', { timeofUpdate, reportType: 'LEVEL_1_REPORT', reportContent: report }),
  setLevel3AlgorithmType('newAlgorithm'),
  setLevel3HomeTypeChosen('type2'),
  setLevel1SDReportChosen('SECOND_REPORT_CHOSEN'),
  setBarrierResponse(BreakingBarrierTypes.BARRIER_FOUR, { firstTextInput: { answer: 'My job' } }),
  setClientVideoWatched(true),
  setExpertVideoWatched(true),
  setCompletedBarrierState([BreakingBarrierTypes.BARRIER_ONE]),
  setSavedPostersState([BreakingBarrierTypes.BARRIER_FOUR]),
  setLetterState(null),
  managingWorry.creators.setResponse('level1', { 1: { answer: 'Often' } }),
  managingWorry.creators.saveToMySpace('level1', { timeofUpdate }),
];

/**
 * Progress in `managingWorry` belongs here, though that of `copingWithCrisis` and `selfDiscovery`
 * counts: each feature decides this by `isProgressSynced`.
 */
const uncounted = [
  managingWorry.creators.setProgressValue('level1', 100),
  selfDiscovery.creators.setLockedState('level2', false),
  copingWithCrisis.creators.setLockedState('cclevel3', false),
  breakingBarriers.creators.setShowMainIntro(false),
  setBBReportMySpace(BreakingBarrierTypes.BARRIER_ONE, {
    timeofUpdate,
    pageType: BreakingBarrierTypes.BARRIER_ONE,
  }),
  setLetterReadState({ id: 'letter' }),
  setHelplineNumbers([]),
  setUserInfo({ id: 'member' }),
];

it('counts each of the changes that the backend must get, even when they come at once', async () => {
  // All 33 steps are dispatched without a pause, so the 17 increments overlap. Were they not
  // queued, several could read the same number and the total would fall short.
  for (const step of [...uncounted, ...counted, ...uncounted]) step(store.dispatch);

  // The middleware does not wait for the counter to be written, so the test has to poll for it.
  await vi.waitFor(async () => expect(await storage.get(STATE_VERSION_KEY)).toBe('17'));
  // Sets a progress that is already 100: a repeated action counts again.
  counted[0]!(store.dispatch);
  await vi.waitFor(async () => expect(await storage.get(STATE_VERSION_KEY)).toBe('18'));
});

it('replaces the whole tree', () => {
  for (const step of [...counted, ...uncounted]) step(store.dispatch);
  // Nothing of the present tree is laid under the payload, or the added answers would survive.
  replaceTree(initialState);
  expect(store.getState()).toEqual(initialState);
});

it('takes from a foreign tree what fits and starts the rest afresh', () => {
  replaceTree({
    currentUserState: { loginState: { userInfo: { id: 'member', age: null }, loginStatus: 'yes' } },
    selfDiscoveryState: {
      level1: { progressValue: 100, responses: { 1: { answer: 'Often' } } },
      level3: null,
      savedPostersMySpace: [],
    },
    letterContentState: 'gone',
    currentHomeScreenState: { exploreSection: { ExploreCards: [null] } },
    _persist: { version: -1 },
  });

  const { currentUserState, selfDiscoveryState, currentHomeScreenState } = store.getState();
  // The text 'yes' is no boolean, so the flag falls back to its start; the absent `showLoginFre`
  // is filled in.
  expect(currentUserState.loginState).toEqual({
    userInfo: { id: 'member', age: null },
    loginStatus: false,
    showLoginFre: true,
  });
  expect(selfDiscoveryState).toEqual({
    ...initialState.selfDiscoveryState,
    level1: { isLocked: false, progressValue: 100, responses: { 1: { answer: 'Often' } } },
  });
  expect(currentHomeScreenState.exploreSection.ExploreCards).toEqual([]);
  // Unlike members deeper down, a top-level one that the app does not know, such as `_persist`, is
  // dropped.
  expect(Object.keys(store.getState())).toEqual(Object.keys(initialState));
  // Every slice still takes its actions.
  for (const step of [...counted, ...uncounted]) step(store.dispatch);
});

// Vitest spreads array cases into arguments only if every case is an array. In this mixed list
// `[initialState]` arrives whole, as a list around a good tree.
it.each([null, 'tree', [initialState], 7])('refuses %j as a tree and keeps the present one', (payload) => {
  // The flag starts as false, so true at the end shows that the tree was neither replaced nor
  // reset.
  setLoginStatus(true)(store.dispatch);
  replaceTree(payload);
  expect(store.getState().currentUserState.loginState.loginStatus).toBe(true);
});
