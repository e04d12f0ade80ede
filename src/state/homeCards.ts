import type { PlainScene } from '@/navigation/sceneInputs';
import { Colors } from '@/theme/Colors';

/** Identities of the headings; the page words a heading by its identity, in the language of the day. */
export const HomeSectionEnums = {
  HOME_SELF_HELP_HEADER: 'homeSelfHelpHeader',
  HOME_SELF_DISCOVERY_HEADER: 'homeSelfDiscoveryHeader',
  HOME_BARRIERS_HEADER: 'homeBarriersHeader',
  HOME_COPING_CRISIS_HEADER: 'homeCopingCrisisHeader',
  HOME_INACTIVE_HEADER: 'homeInactiveHeader',
} as const;

/** Identities of the cards that suggest a feature. */
export const HomeComponents = {
  SELF_DISCOVERY: 'selfDiscovery',
  BREAKING_BARRIERS: 'breakingBarriers',
  COPING_WITH_CRISIS: 'copingWithCrisis',
  SELF_HELP: 'selfHelp',
} as const;

/** The heading of one band of the home page. */
export interface HomeSectionHeader {
  text: string;
  itemSection: (typeof HomeSectionEnums)[keyof typeof HomeSectionEnums];
  /** The band's gradient, from first to last. */
  colors: readonly string[];
  /** For other apps. */
  locations?: readonly number[];
}

/**
 * A card of the home page: a feature to begin, or a level or barrier that the person has opened. Its words and colours
 * are for other apps: ours come from `catalogue`.
 */
export interface HomeSectionItem {
  /** Tells the card apart within its list. */
  componentKey: string;
  title: string;
  description: string;
  progress: number;
  sectionImageShow: boolean;
  cardImageShow: boolean;
  sectionBodyDescriptionShow: boolean;
  sectionBodyIconShow: boolean;
  goto: PlainScene;
  themeColor: string;
  progressBackgroundColor?: string;
  /** The heading that comes with the feature when it is begun from this card. */
  sectionHeaderRepresentative?: HomeSectionHeader;
}

/**
 * A card of the explore strip: a level, a barrier or a self-help module that is still to be opened. The app reads only
 * what it is and where it leads; the rest is for other apps.
 */
export interface ExploreItem {
  componentKey: string;
  componentName: string;
  componentLevelName: string;
  /** Null while the level is locked; `lockPromptMsg` then says why. */
  destination: PlainScene | null;
  lockPromptMsg?: string;
  themeColor: string;
}

/** What every stored card says of its look. Our page draws all cards alike. */
export const storedLook = {
  description: '',
  sectionImageShow: true,
  cardImageShow: true,
  sectionBodyDescriptionShow: true,
  sectionBodyIconShow: true,
};

/** A card's stored text is its English label in every language: a tree outlives a change of language. */
const suggestion = (
  componentKey: string,
  title: string,
  goto: PlainScene,
  themeColor: string,
  sectionHeaderRepresentative: HomeSectionHeader,
): HomeSectionItem => ({
  componentKey,
  title,
  progress: 0,
  ...storedLook,
  goto,
  themeColor,
  sectionHeaderRepresentative,
});

/** The four features that a new person is offered, in this order. */
export const currentInActiveCards: HomeSectionItem[] = [
  suggestion(HomeComponents.SELF_DISCOVERY, 'Self Discovery', 'selfDiscovery', Colors.SUNSHADE, {
    text: 'My Self Discovery',
    itemSection: HomeSectionEnums.HOME_SELF_DISCOVERY_HEADER,
    colors: ['#FDDAC0', '#FDDAC0'],
    locations: [0.51, 0.51],
  }),
  suggestion(
    HomeComponents.BREAKING_BARRIERS,
    'Breaking Barriers to seek help',
    'breakingBarriers',
    Colors.BLUE_BLACK,
    {
      text: 'My Barriers to seek professional help',
      itemSection: HomeSectionEnums.HOME_BARRIERS_HEADER,
      colors: ['#D3ECFB', '#D3ECFB', '#D3ECFB'],
      locations: [1, 1, 1],
    },
  ),
  suggestion(HomeComponents.COPING_WITH_CRISIS, 'Coping With Crisis', 'copingWithCrisis', Colors.VERY_SOFT_VIOLET, {
    text: 'My Coping with Crisis',
    itemSection: HomeSectionEnums.HOME_COPING_CRISIS_HEADER,
    colors: ['#E1BBFF', '#E1BBFF'],
    locations: [0.51, 0.51],
  }),
  suggestion(HomeComponents.SELF_HELP, 'My Self-Help Toolkit', 'selfHelp', Colors.VERY_SOFT_VIOLET, {
    text: 'My Self-Help Toolkit',
    itemSection: HomeSectionEnums.HOME_SELF_HELP_HEADER,
    colors: ['#7BC197', '#47AAD4'],
    locations: [0.51, 0.51],
  }),
];

export const currentHomeSectionHeaders: HomeSectionHeader[] = [
  {
    text: 'Our suggestions for you',
    itemSection: HomeSectionEnums.HOME_INACTIVE_HEADER,
    colors: [Colors.WHITE, Colors.WHITE],
  },
];
