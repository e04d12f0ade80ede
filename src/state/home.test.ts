/*
 * Runs the creators of the home slice through `after` and checks the lists that result. One test
 * begins a feature twice; the other adds and removes explore cards that share a key, a destination
 * or neither.
 */
import { expect, it } from 'vitest';

import { home, type HomeState } from './home';
import { currentInActiveCards, type ExploreItem, type HomeSectionItem } from './homeCards';
import { after } from './testing';

/**
 * Swaps the starting state and keeps the rest of the slice, so that further actions can run on an
 * earlier result.
 */
const from = (initialState: HomeState) => ({ ...home, initialState });

const {
  updateHomeSectionHeader,
  removeSelectedSuggestedItem,
  addToSDActiveSection,
  addToHomeExploreSection,
  removeFromHomeExploreSection,
} = home.creators;

/**
 * Taken by position: the order of `currentInActiveCards` decides which suggestions these are.
 */
const [selfDiscoveryCard, barriersCard] = currentInActiveCards as [HomeSectionItem, HomeSectionItem];

it('begins a feature once: heading first, suggestion gone, card in its band', () => {
  const begin = [
    updateHomeSectionHeader(selfDiscoveryCard.sectionHeaderRepresentative!),
    removeSelectedSuggestedItem(selfDiscoveryCard),
    addToSDActiveSection(selfDiscoveryCard),
  ];
  const begun = after(home, ...begin);
  expect(begun.homeSectionHeaders.map(({ itemSection }) => itemSection)).toEqual([
    'homeSelfDiscoveryHeader',
    'homeInactiveHeader',
  ]);
  // With the first suggestion gone, the second moves up to index 0 as the very same object.
  expect(begun.inActiveSection.InActiveCards[0]).toBe(barriersCard);
  expect(begun.selfDiscoverySection.SelfDiscoveryCards).toEqual([selfDiscoveryCard]);

  // The page draws again whenever the slice is another one, so a repeat must give the same.
  expect(after(from(begun), ...begin)).toBe(begun);
});

it('knows a module again whose card was named in another language', () => {
  const module = (componentKey: string): ExploreItem => ({
    componentKey,
    componentName: 'Self-Help',
    componentLevelName: componentKey,
    destination: 'managingWorry',
    themeColor: '#FFD33C',
  });
  // Without a destination, two of these can match by key alone.
  const level = (componentKey: string) => ({ ...module(componentKey), destination: null });

  const inKannada = after(home, addToHomeExploreSection(module('ಚಿಂತೆ ನಿರ್ವಹಣೆ')));
  // The keys differ, but both cards lead to `managingWorry`, so `add` hands back the list it was
  // given.
  expect(after(from(inKannada), addToHomeExploreSection(module('Managing Worry')))).toBe(inKannada);

  // Locked levels have no scene yet; that does not make them alike.
  const withLevels = after(
    from(inKannada),
    addToHomeExploreSection(level('HOME_SD_LEVEL_2')),
    addToHomeExploreSection(level('HOME_SD_LEVEL_3')),
    removeFromHomeExploreSection({ componentKey: 'HOME_SD_LEVEL_2' }),
  );
  // The removal named a key and no destination, so the module and level 3 both stay.
  expect(withLevels.exploreSection.ExploreCards.map(({ componentKey }) => componentKey)).toEqual([
    'ಚಿಂತೆ ನಿರ್ವಹಣೆ',
    'HOME_SD_LEVEL_3',
  ]);
});
