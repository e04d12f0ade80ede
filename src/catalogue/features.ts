import type { PlainScene } from '@/navigation/sceneInputs';
import {
  HomeComponents,
  HomeSectionEnums,
  type ExploreItem,
  type HomeSectionHeader,
  type HomeSectionItem,
} from '@/state/homeCards';
import type { HomeState } from '@/state/home';
import { LEVEL_DONE } from '@/state/levels';
import { initialState, type RootState } from '@/state/tree';
import { Colors } from '@/theme/Colors';
import { Themes } from '@/theme/Themes';
import {
  barrierEntries,
  copingCrisisEntries,
  homeItemOf,
  selfDiscoveryEntries,
  selfHelpCardsData,
  type HomeEntry,
} from './entries';
import {
  checkBarrierProgress,
  checkCopingCrisisProgress,
  checkSelfDiscoveryProgress,
  checkSelfHelpProgress,
  isLevelLocked,
  selfDiscoveryLevelOf,
} from './progress';

/** One of the four features as the home page shows it. */
export interface HomeFeature {
  /** The card that suggests it, called as the scene it opens, and the heading of its band; both are worded by these labels. */
  card: (typeof HomeComponents)[keyof typeof HomeComponents];
  cardLabel: string;
  description: string;
  heading: HomeSectionHeader['itemSection'];
  headingLabel: string;
  /** What can stand in its band. */
  entries: readonly HomeEntry[];
  opened: (home: HomeState) => readonly HomeSectionItem[];
  /** The card with the progress that its ring shows. */
  check: (card: HomeSectionItem, tree: RootState) => HomeSectionItem;
  /** What its explore cards are called, the ground they stand on, and which entries they offer. */
  name: string;
  tile: string;
  offers: readonly HomeEntry[];
  isLocked?: (entry: HomeEntry, tree: Pick<RootState, 'selfDiscoveryState'>) => boolean;
}

/** Bands, suggestions, explore cards and rings all follow this table. */
export const homeFeatures = {
  barriers: {
    card: HomeComponents.BREAKING_BARRIERS,
    cardLabel: 'Breaking Barriers to seek help',
    description: '<p><b>Overcome hurdles to seek professional help</b></p>',
    heading: HomeSectionEnums.HOME_BARRIERS_HEADER,
    headingLabel: 'My Barriers to seek professional help',
    entries: barrierEntries,
    opened: (home) => home.barrierSection.BarrierCards,
    check: (card, { breakingBarrierState }) => checkBarrierProgress(card, breakingBarrierState),
    name: 'Breaking Barriers',
    tile: Themes.BREAKING_BARRIERS.TILE_COLOR,
    offers: barrierEntries,
  },
  selfDiscovery: {
    card: HomeComponents.SELF_DISCOVERY,
    cardLabel: 'Self Discovery',
    description: '<p><b>Is it a passing phase or something more?</b></p>',
    heading: HomeSectionEnums.HOME_SELF_DISCOVERY_HEADER,
    headingLabel: 'My Self Discovery',
    entries: selfDiscoveryEntries,
    opened: (home) => home.selfDiscoverySection.SelfDiscoveryCards,
    check: (card, { selfDiscoveryState }) => checkSelfDiscoveryProgress(card, selfDiscoveryState),
    name: 'Self Discovery',
    tile: Themes.SELF_DISCOVERY.TILE_COLOR,
    offers: selfDiscoveryEntries,
    isLocked: (entry, { selfDiscoveryState }) => !!selfDiscoveryLevelOf(selfDiscoveryState, entry)?.isLocked,
  },
  crisis: {
    card: HomeComponents.COPING_WITH_CRISIS,
    cardLabel: 'Coping With Crisis',
    description: '<p><b>Create a plan to manage an emotional crisis.</b></p>',
    heading: HomeSectionEnums.HOME_COPING_CRISIS_HEADER,
    headingLabel: 'My Coping with Crisis',
    entries: copingCrisisEntries,
    opened: (home) => home.copingCrisisSection.CopingCrisisCards,
    check: (card, { copingWithCrisisState }) => checkCopingCrisisProgress(card, copingWithCrisisState),
    name: 'Coping With Crisis',
    tile: Themes.COPING_WITH_CRISIS.TILE_COLOR,
    offers: copingCrisisEntries,
  },
  selfHelp: {
    card: HomeComponents.SELF_HELP,
    cardLabel: 'My Self-Help Toolkit',
    description:
      '<p>"7 tools" <b>to help practice and strengthen skills to manage emotions and cope with distress.</b></p>',
    heading: HomeSectionEnums.HOME_SELF_HELP_HEADER,
    headingLabel: 'My Self-Help Toolkit',
    entries: selfHelpCardsData.flatMap(({ levels }) => levels),
    opened: (home) => home.selfHelpSection.SelfHelpCards,
    check: checkSelfHelpProgress,
    name: 'Self-Help',
    tile: Colors.WHITE_ICE,
    offers: selfHelpCardsData,
  },
} as const satisfies Record<string, HomeFeature>;

/** In the order in which their explore cards join the strip. */
export const featureList: readonly HomeFeature[] = Object.values(homeFeatures);

/**
 * Finds what a stored card stands for. Older trees named a module in the language of its day, so the scene
 * that the card opens counts as well.
 */
export const findEntry = (
  list: 'entries' | 'offers',
  componentKey: string,
  scene?: PlainScene | null,
): { feature: HomeFeature; entry: HomeEntry } | undefined => {
  for (const feature of featureList) {
    const entry = feature[list].find((one) => one.componentKey === componentKey || one.goto === scene);
    if (entry) return { feature, entry };
  }
  return undefined;
};

export const exploreItemOf = (feature: HomeFeature, entry: HomeEntry, locked: boolean): ExploreItem => ({
  componentKey: entry.componentKey,
  componentName: feature.name,
  componentLevelName: entry.title,
  destination: locked ? null : entry.goto,
  ...(locked && { lockPromptMsg: `${entry.title} is locked. Please complete the previous level` }),
  themeColor: entry.tile ? entry.themeColor : feature.tile,
});

/** A level, and those after it that were locked at first: the end of each opens the next. */
const levelsFrom = (entry: HomeEntry, entries: readonly HomeEntry[]): readonly HomeEntry[] => {
  const after = entries[entries.indexOf(entry) + 1];
  return after && isLevelLocked(after, initialState) ? [entry, ...levelsFrom(after, entries)] : [entry];
};

/** What to go on with: in the newest band that is not finished, what was opened last, or the level that it leads to. */
export const nextStep = (tree: RootState): HomeEntry | undefined => {
  const home = tree.currentHomeScreenState;
  for (const { itemSection } of home.homeSectionHeaders) {
    const feature = featureList.find(({ heading }) => heading === itemSection);
    if (!feature) continue;
    const isToDo = ({ componentKey }: HomeEntry) => {
      const card = homeItemOf(componentKey);
      return feature.check(card, tree).progress < LEVEL_DONE && !isLevelLocked(card, tree);
    };
    // Another version may have left cards that this one does not know.
    const opened = feature
      .opened(home)
      .flatMap(({ componentKey }) => feature.entries.find((entry) => entry.componentKey === componentKey) ?? []);
    const next = opened
      .toReversed()
      .flatMap((entry) => levelsFrom(entry, feature.entries))
      .find(isToDo);
    if (next) return next;
  }
  return undefined;
};
