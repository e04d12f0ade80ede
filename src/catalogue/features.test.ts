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
])('goes back to level two of $feature.name when leaving it halfway has locked level three', (row) => {
  const { feature, state, opened, add } = row;
  const card = currentInActiveCards.find(({ componentKey }) => componentKey === feature.card)!;
  const currentHomeScreenState = after(
    home,
    updateHomeSectionHeader(card.sectionHeaderRepresentative!),
    ...opened.map((key) => add(homeItemOf(key))),
  );
  const next = (isLocked: boolean) => {
    let tree = changeAt({ ...initialState, currentHomeScreenState }, `${state}.level1.progressValue`, () => LEVEL_DONE);
    tree = changeAt(tree, `${state}.level2`, (level) => ({ ...level, isLocked: false, progressValue: LEVEL_OPEN }));
    return nextStep(changeAt(tree, `${state}.level3.isLocked`, () => isLocked))?.componentKey;
  };
  expect([next(false), next(true)]).toEqual([opened[2], opened[1]]);
});
