/*
 * Checks what follows the end of a barrier, using the real catalogue and plain state objects,
 * without a store or a screen. The slice helper gives a common starting state, and each case
 * overrides just the fields it is about. The last test feeds every move back into
 * whatsNextInTransit, as the pages themselves would pass it on.
 */
import { expect, test } from 'vitest';
import { barrierGroups, barriers } from '@/catalogue/barriers';
import { BreakingBarrierTypes, initialBreakingBarrierState, type BreakingBarrierState } from '@/state/breakingBarriers';
import { finishedGroups, whatsNext, whatsNextInTransit } from './whatsNext';

/**
 * These three make up the first group, so ending them all finishes it.
 */
const { BARRIER_ONE: ONE, BARRIER_TWO: TWO, BARRIER_THREE: THREE } = BreakingBarrierTypes;
/**
 * Eight and nine fill the fourth group. Ten lies outside both groups.
 */
const { BARRIER_EIGHT: EIGHT, BARRIER_NINE: NINE, BARRIER_TEN: TEN } = BreakingBarrierTypes;
/**
 * Taken by position: the gaps skip the second and third groups, so reordering the catalogue
 * changes what is tested.
 */
const [first, , , feelings] = barrierGroups;

/** Somebody who has started the first group and seen both films. */
const slice = (more: Partial<BreakingBarrierState> = {}): BreakingBarrierState => ({
  ...initialBreakingBarrierState,
  showMenu: false,
  sectionTitle: [first.title],
  showSelectedBarriersList: [ONE, TWO, THREE],
  selectedBarriers: [ONE, TWO, THREE],
  expertVideoWatched: true,
  clientVideoWatched: true,
  ...more,
});

// Comparing whole arrays catches a missing, doubled or misplaced barrier at once.
test('the groups hold each stored barrier once, in its order', () => {
  expect(barriers.map(({ type }) => type)).toEqual(Object.values(BreakingBarrierTypes));
});

// In the first case THREE ends, ONE and TWO stay open, and so there is no return to the menu.
test.each([
  {
    title: 'a barrier of the list leaves the others to do',
    ends: THREE,
    before: {},
    after: { completedBarriers: [THREE], selectedBarriers: [ONE, TWO], sectionCompletedList: [], backToMenu: false },
  },
  {
    title: 'the last one finishes the group',
    ends: TWO,
    before: { completedBarriers: [THREE, ONE], selectedBarriers: [TWO] },
    after: { selectedBarriers: [], sectionCompletedList: [first.title], backToMenu: true },
  },
  {
    title: 'one from a home card is marked itself, and an empty to-do list finishes no group',
    ends: TEN,
    before: { selectedBarriers: [TEN], currentBarrierIndex: 7 },
    after: { completedBarriers: [TEN], selectedBarriers: [], sectionCompletedList: [], backToMenu: false },
  },
  {
    title: 'one from a home card finishes its own group, not the listed one',
    ends: NINE,
    before: { completedBarriers: [EIGHT] },
    after: { sectionCompletedList: [feelings.title], selectedBarriers: [ONE, TWO, THREE], backToMenu: false },
  },
  {
    title: 'a second end marks nothing more',
    ends: TWO,
    before: { completedBarriers: [TWO], selectedBarriers: [ONE, THREE] },
    after: { isFirstEnd: false, completedBarriers: [TWO], selectedBarriers: [ONE, THREE] },
  },
])('$title', ({ ends, before, after }) => {
  // Only the fields named in a case are compared, but arrays must match in full, so [] means truly
  // empty.
  expect(whatsNext(slice(before), ends)).toMatchObject(after);
});

// ONE alone does not finish the first group, and the order of completion does not matter.
test('a group of which two phones each did a half is finished', () => {
  expect(finishedGroups({ completedBarriers: [NINE, ONE, EIGHT], sectionCompletedList: [] })).toEqual([feelings.title]);
});

// Feedback has two causes. THREE after two others is the third, as (2 + 1) % 3 is 0. ONE and TEN
// come first here, so theirs is due to the catalogue.
test.each([
  {
    ends: ONE,
    before: { expertVideoWatched: false, clientVideoWatched: false },
    pages: ['barrierFeedback', 'barrierExpertVideo', 'barrierClientVideo'],
  },
  { ends: TWO, before: { completedBarriers: [ONE], clientVideoWatched: false }, pages: ['barrierClientVideo'] },
  { ends: TWO, before: {}, pages: [] },
  { ends: THREE, before: { completedBarriers: [ONE, TWO] }, pages: ['barrierFeedback'] },
  { ends: TEN, before: { currentBarrierIndex: 1 }, pages: ['barrierFeedback'] },
])('"$ends" is followed by $pages and the closing page', ({ ends, before, pages }) => {
  // With an empty chain this first move already leads to the closing page.
  let move = whatsNextInTransit(whatsNext(slice(before), ends).result);
  for (const page of pages) {
    expect(move.replace).toBe(page);
    // Each step drops one scene from the chain.
    move = whatsNextInTransit(move.inputs.nextSceneResult);
  }
  expect(move.replace).toBe('barrierQuestion1');
});
