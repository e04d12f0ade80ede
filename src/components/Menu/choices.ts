/*
 * Holds the four choices of the start menu as plain data, each joining two texts and a colour with
 * the scene it opens, the home card it begins and the event it reports. The texts are looked up
 * once, when the module is first loaded, and not at each render.
 */
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import type { PlainScene } from '@/navigation/sceneInputs';
import { LocaleLookup } from '@/locales';
import {
  breakingBarrierActiveItem,
  copingCrisisActiveItem,
  selfDiscoveryActiveItem,
  selfHelpActiveItem,
} from '@/catalogue/startCards';
import type { HomeSectionItem } from '@/state';
import { FirstSectionAccessedTelemetryEvents as Events } from '@/telemetry';
import { Colors } from '@/theme';

/**
 * The highlight is shown in bold before the rest of the text, so the two must read as one sentence
 * in that order. The scene has to be a plain one, as it is opened without input.
 */
interface StartMenuOption {
  textHighlight: string;
  text: string;
  backgroundColor: string;
  homeSectionItem: HomeSectionItem;
  goto: PlainScene;
  telemetryData: string;
}

/**
 * The order here is the order on the page. Scene, card and event of an entry must name the same
 * feature, which the types don't check: any HomeSectionItem fits any scene.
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
