/*
 * Runs the functions that fill the explore strip against a home state and compares the cards that
 * come out. The first two tests pass a state through the four Add functions as the home page
 * would, feeding one result into the next pass, so that they see both what is offered and whether
 * it settles. The last test turns to the barrier walk and checks which barriers a choice from the
 * strip adds, and where.
 */
import { expect, it } from 'vitest';

import { breakingBarriers, BreakingBarrierTypes } from '@/state/breakingBarriers';
import {
  addToBarrierActiveSection,
  addToSDActiveSection,
  addToSelfHelpActiveSection,
  home,
  type HomeState,
} from '@/state/home';
import { selfDiscovery } from '@/state/selfDiscovery';
import type { Dispatch } from '@/state/slice';
import { after } from '@/state/testing';
import { addBarrierFromExploreToSelected } from './addBarrierFromExploreToSelected';
import { barrierEntries, homeItemOf, selfHelpCardsData } from './entries';
import {
  AddBarrierCardsToExplore,
  AddCrisisCardsToExplore,
  AddSelfDiscoveryCardstoExplore,
  AddSelfHelpToExplore,
  barrierExploreRefresh,
} from './explore';

/**
 * Lets a run start from any home state, such as the result of an earlier one, while the slice
 * keeps its reducers.
 */
const from = (initialState: HomeState) => ({ ...home, initialState });

/** What the home page does after every change. */
const offered = (slice: HomeState) =>
  after(from(slice), (dispatch) => {
    AddBarrierCardsToExplore(slice, dispatch);
    AddSelfDiscoveryCardstoExplore(selfDiscovery.initialState, slice, dispatch);
    AddCrisisCardsToExplore(slice, dispatch);
    AddSelfHelpToExplore(slice, dispatch);
  });

const keys = ({ exploreSection }: HomeState) => exploreSection.ExploreCards.map(({ componentKey }) => componentKey);

it('offers what a begun feature still holds, and comes to rest', () => {
  // With nothing opened each Add function returns before it dispatches, so the very same object
  // comes back.
  expect(offered(home.initialState)).toBe(home.initialState);

  const begun = after(
    home,
    addToSDActiveSection(homeItemOf('HOME_SD_LEVEL_1')),
    addToSelfHelpActiveSection(homeItemOf('Inner Critic')),
    addToBarrierActiveSection(homeItemOf('Fear of negative labels')),
  );
  const first = offered(begun);
  // The order follows the calls in offered. An opened barrier or level drops out, while self-help
  // offers whole modules and keeps them all, though a level of one is open. Crisis was not begun
  // and adds nothing.
  expect(keys(first)).toEqual([
    ...barrierEntries.map(({ componentKey }) => componentKey).filter((key) => key !== 'Fear of negative labels'),
    'HOME_SD_LEVEL_2',
    'HOME_SD_LEVEL_3',
    ...selfHelpCardsData.map(({ title }) => title),
  ]);
  expect(
    first.exploreSection.ExploreCards.find(({ componentKey }) => componentKey === 'HOME_SD_LEVEL_2'),
  ).toMatchObject({
    destination: null,
    lockPromptMsg: 'Familiar Stories is locked. Please complete the previous level',
  });
  // Identity matters here: a pass that made a new object each time would itself be a change and
  // call for another pass.
  expect(offered(first)).toBe(first);

  // Opening a barrier does not take its card out of the strip, since offer merely skips opened
  // entries. The refresh clears the barrier cards first, and the next pass puts back the rest, one
  // fewer than before.
  const next = after(
    from(first),
    addToBarrierActiveSection(homeItemOf('Afraid of trying again')),
    barrierExploreRefresh,
  );
  expect(keys(offered(next))).not.toContain('Afraid of trying again');
  expect(keys(offered(next))).toHaveLength(first.exploreSection.ExploreCards.length - 1);
});

it('offers each module once, under the name that another client looks for', () => {
  const card = (componentKey: string, destination: 'selfCriticality' | 'managingWorry') => ({
    componentKey,
    destination,
    componentName: 'Self-Help',
    componentLevelName: componentKey,
    themeColor: '',
  });
  // Inner Critic is opened because self-help offers nothing until one of its levels is. Two stored
  // cards lead to selfCriticality and three to managingWorry; the last of each group is the one to
  // survive.
  const stored = after(
    from({
      ...after(home, addToSelfHelpActiveSection(homeItemOf('Inner Critic'))),
      exploreSection: {
        ExploreCards: [
          card('HOME_SC', 'selfCriticality'),
          card('HOME_MW', 'managingWorry'),
          card('Managing Worry', 'managingWorry'),
          card('ಸ್ವ-ಟೀಕೆ', 'selfCriticality'),
          card('ಚಿಂತೆ', 'managingWorry'),
        ],
      },
    }),
  );
  const names = keys(offered(stored));
  expect(names).toHaveLength(selfHelpCardsData.length);
  expect(names).toEqual(expect.arrayContaining(['ಸ್ವ-ಟೀಕೆ', 'ಚಿಂತೆ']));
});

it('takes a barrier into the walk once, in its place, and never one that is done', () => {
  const { BARRIER_TWO, BARRIER_TEN, BARRIER_ELEVEN, BARRIER_TWELVE } = BreakingBarrierTypes;
  // The same walk serves as the slice's state and as the argument, so the function decides on what
  // the reducer holds.
  const choose = (key: string, completedBarriers: (typeof BARRIER_ELEVEN)[] = []) => {
    const walk = {
      ...breakingBarriers.initialState,
      selectedBarriers: [BARRIER_TEN, BARRIER_TWELVE],
      completedBarriers,
    };
    const step = (dispatch: Dispatch) => addBarrierFromExploreToSelected(walk, key, dispatch);
    return after({ ...breakingBarriers, initialState: walk }, step).selectedBarriers;
  };
  // Two goes before ten and eleven between ten and twelve: the place comes from the barrier order,
  // not from the time of choosing.
  expect(choose('Prefer help from family or friends')).toEqual([BARRIER_TWO, BARRIER_TEN, BARRIER_TWELVE]);
  expect(choose('Afraid of trying again')).toEqual([BARRIER_TEN, BARRIER_ELEVEN, BARRIER_TWELVE]);
  expect(choose('Doubts about treatment options')).toEqual([BARRIER_TEN, BARRIER_TWELVE]);
  expect(choose('Afraid of trying again', [BARRIER_ELEVEN])).toEqual([BARRIER_TEN, BARRIER_TWELVE]);
});
