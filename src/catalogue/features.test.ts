/*
 * Checks which level nextStep proposes, using whole state trees made for the purpose. Each test
 * first builds a home state with a band heading and some opened cards, then sets locks and
 * progress in the feature's own state. Both halves are needed: the home state gives the bands and
 * the order of opening, the feature state tells what is finished or locked.
 */
import { expect, it } from 'vitest';

import { addToSDActiveSection, addToSelfHelpActiveSection, home, updateHomeSectionHeader } from '@/state/home';
import { currentInActiveCards } from '@/state/homeCards';
import { LEVEL_DONE, LEVEL_OPEN } from '@/state/levels';
import { changeAt } from '@/state/slice';
import { after } from '@/state/testing';
import { initialState } from '@/state/tree';
import { homeItemOf } from './entries';
import { homeFeatures, nextStep } from './features';

it.each([
  {
    feature: homeFeatures.selfHelp,
    state: 'managingWorryState' as const,
    opened: ['My worry pattern', 'Worry by the clock', 'Managing worry'],
    add: addToSelfHelpActiveSection,
  },
  {
    feature: homeFeatures.selfDiscovery,
    state: 'selfDiscoveryState' as const,
    opened: ['HOME_SD_LEVEL_1', 'HOME_SD_LEVEL_2', 'HOME_SD_LEVEL_3'],
    add: addToSDActiveSection,
  },
])('goes back to level two of $feature.name when level three was locked again', (row) => {
  // Without the heading nextStep would find no band to look through and return undefined, whatever
  // cards were opened.
  const { feature, state, opened, add } = row;
  const card = currentInActiveCards.find(({ componentKey }) => componentKey === feature.card)!;
  const currentHomeScreenState = after(
    home,
    updateHomeSectionHeader(card.sectionHeaderRepresentative!),
    ...opened.map((key) => add(homeItemOf(key))),
  );
  // Level one is done and level two open in both runs, so the lock on level three alone decides.
  // Opened cards are tried from the last: unlocked, level three wins at once; locked, it is passed
  // over and level two is next.
  const next = (isLocked: boolean) => {
    let tree = changeAt({ ...initialState, currentHomeScreenState }, `${state}.level1.progressValue`, () => LEVEL_DONE);
    tree = changeAt(tree, `${state}.level2`, (level) => ({ ...level, isLocked: false, progressValue: LEVEL_OPEN }));
    return nextStep(changeAt(tree, `${state}.level3.isLocked`, () => isLocked))?.componentKey;
  };
  expect([next(false), next(true)]).toEqual([opened[2], opened[1]]);
});

it('offers no finished level, though its card is not on the home page', () => {
  // Only level one gets a card, so levels two and three can be reached only through the chain that
  // starts from it.
  const currentHomeScreenState = after(
    home,
    updateHomeSectionHeader(
      currentInActiveCards.find(({ componentKey }) => componentKey === homeFeatures.selfDiscovery.card)!
        .sectionHeaderRepresentative!,
    ),
    addToSDActiveSection(homeItemOf('HOME_SD_LEVEL_1')),
  );
  const nextAfter = (finished: readonly ('level1' | 'level2' | 'level3')[]) => {
    let tree = { ...initialState, currentHomeScreenState };
    // The chain is built from the locks in the initial tree, so unlocking levels here does not cut
    // it short.
    for (const level of finished)
      tree = changeAt(tree, `selfDiscoveryState.${level}`, (one) => ({
        ...one,
        isLocked: false,
        progressValue: LEVEL_DONE,
      }));
    return nextStep(changeAt(tree, 'selfDiscoveryState.level3.isLocked', () => false))?.componentKey;
  };
  // From level one the chain is one, two, three. With two levels done the third is the first still
  // to do; with all three done nothing is left and the result is undefined.
  expect(nextAfter(['level1', 'level2'])).toBe('HOME_SD_LEVEL_3');
  expect(nextAfter(['level1', 'level2', 'level3'])).toBeUndefined();
});

it('goes by what it knows when another version has left a card of its own', () => {
  const card = currentInActiveCards.find(({ componentKey }) => componentKey === homeFeatures.selfHelp.card)!;
  // The unknown card is added last, so it would be looked at first if nextStep did not drop keys
  // that have no entry.
  const currentHomeScreenState = after(
    home,
    updateHomeSectionHeader(card.sectionHeaderRepresentative!),
    addToSelfHelpActiveSection(homeItemOf('Inner Critic')),
    addToSelfHelpActiveSection({ ...homeItemOf('Inner Critic'), componentKey: 'Unheard of' }),
  );
  expect(nextStep({ ...initialState, currentHomeScreenState })?.componentKey).toBe('Inner Critic');
});

it.each([
  { state: 'left open', level1: LEVEL_OPEN },
  { state: 'finished', level1: LEVEL_DONE },
])('leads on in the module that was begun last, with a level of another $state', ({ level1 }) => {
  const currentHomeScreenState = after(
    home,
    updateHomeSectionHeader(
      currentInActiveCards.find(({ componentKey }) => componentKey === homeFeatures.selfHelp.card)!
        .sectionHeaderRepresentative!,
    ),
    ...['Inner Critic', 'My worry pattern', 'Worry by the clock'].map((key) =>
      addToSelfHelpActiveSection(homeItemOf(key)),
    ),
  );
  // Inner Critic was opened before both worry levels, so whether it is open or done, its module
  // should come second.
  let tree = changeAt(
    { ...initialState, currentHomeScreenState },
    'selfCriticalityState.level1.progressValue',
    () => level1,
  );
  // Unlocked, this level could be proposed as well once level one is done; the order of opening
  // has to keep it back.
  tree = changeAt(tree, 'selfCriticalityState.level2.isLocked', () => false);
  for (const level of ['level1', 'level2'] as const)
    tree = changeAt(tree, `managingWorryState.${level}.progressValue`, () => LEVEL_DONE);
  tree = changeAt(tree, 'managingWorryState.level3.isLocked', () => false);
  // The search starts at Worry by the clock, which is done, and follows its chain to Managing
  // worry, which is unlocked and unfinished. That comes before anything from Inner Critic is
  // tried.
  expect(nextStep(tree)?.componentKey).toBe('Managing worry');
});
