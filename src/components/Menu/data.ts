/*
 * Finds the home cards of four features by their keys and builds a list of start options from
 * them. The cards are looked up first, while the module loads, because the options below refer to
 * them. A feature without a card therefore stops the loading with an error that names its key, and
 * no half-filled option can come of it.
 */
import { NavigationScenes as Scenes, type SceneKey } from '@/components/AppNavigator/NavigationScenes';
import { LocaleLookup } from '@/locales';
import { HomeComponents, currentInActiveCards, type HomeSectionItem } from '@/state';
import { FirstSectionAccessedTelemetryEvents as Events } from '@/telemetry';
import { Colors } from '@/theme';

/** The card with which a feature is begun, and the heading that comes with it. */
const cardOf = (key: string): HomeSectionItem => {
  // The first card with this key wins, should there be more than one.
  const card = currentInActiveCards.find(({ componentKey }) => componentKey === key);
  // find gives undefined when nothing matches; throwing here lets the return type promise a card,
  // so the users of the constants need no check.
  if (!card) throw new Error(`No card begins ${key}`);
  return card;
};

/**
 * These four are the very objects in currentInActiveCards and not copies, so a change made to one
 * would show in that list too.
 */
export const selfDiscoveryActiveItem = cardOf(HomeComponents.SELF_DISCOVERY);
export const breakingBarrierActiveItem = cardOf(HomeComponents.BREAKING_BARRIERS);
export const copingCrisisActiveItem = cardOf(HomeComponents.COPING_WITH_CRISIS);
export const selfHelpActiveItem = cardOf(HomeComponents.SELF_HELP);

/**
 * The event is typed as a plain string, so a mistyped name that isn't taken from Events would
 * still compile.
 */
interface StartMenuOption {
  textHighlight: string;
  text: string;
  backgroundColor: string;
  homeSectionItem: HomeSectionItem;
  goto: SceneKey;
  telemetryData: string;
}

/**
 * Each entry must keep its card, scene and event on the same feature. readonly guards the array
 * against being added to or reordered, but not the fields of its entries.
 */
export const optionsData: readonly StartMenuOption[] = [
  {
    textHighlight: LocaleLookup('components_Menu_data_9'),
    text: LocaleLookup('components_Menu_data_10'),
    backgroundColor: Colors.MOCCASIN,
    homeSectionItem: selfDiscoveryActiveItem,
    goto: Scenes.SELF_DISCOVERY,
    telemetryData: Events.FIRST_TIME_SELFDISCOVERY_VISITED,
  },
  {
    textHighlight: LocaleLookup('components_Menu_data_11'),
    text: LocaleLookup('components_Menu_data_12'),
    backgroundColor: Colors.ALICE_BLUE,
    homeSectionItem: breakingBarrierActiveItem,
    goto: Scenes.BREAKINGBARRIERS,
    telemetryData: Events.FIRST_TIME_BREAKINGBARRIERS_VISITED,
  },
  {
    textHighlight: LocaleLookup('components_Menu_data_13'),
    text: LocaleLookup('components_Menu_data_14'),
    backgroundColor: Colors.SELF_HELP_TOOLKIT_VIOLET,
    homeSectionItem: selfHelpActiveItem,
    goto: Scenes.SELF_HELP_TOOLKIT,
    telemetryData: Events.FIRST_TIME_SELFHELP_VISITED,
  },
  {
    textHighlight: LocaleLookup('components_Menu_data_15'),
    text: LocaleLookup('components_Menu_data_16'),
    backgroundColor: Colors.AERO_BLUE,
    homeSectionItem: copingCrisisActiveItem,
    goto: Scenes.COPING_WITH_CRISIS,
    telemetryData: Events.FIRST_TIME_COPINGWITHCRISIS_VISITED,
  },
];
