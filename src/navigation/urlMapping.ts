import { NavigationScenes as Scenes } from './NavigationScenes';
import type { PlainScene } from './sceneInputs';

/** Where a link written inside a text leads. Texts are content, so a link may name no scene at all. */
const linked = [
  'BREAKINGBARRIERS',
  'SELFCRITICALITY',
  'MANAGINGWORRY',
  'COPING_WITH_CRISIS',
  'COPING_CRISIS_FIRST',
  'SELF_DISCOVERY',
  'NEGATIVETHOUGHTS',
  'CALMINGSOOTHING',
  'PROFESSIONAL_CONNECT',
  'MANAGINGANGER',
  'MANAGINGANXIETY',
  'BEHAVIOURALACTIVATION',
  'PROFESSIONAL_CONNECT_LANDING_PAGE',
  'MY_LETTER_LANDING_PAGE_REFLECTIVE',
  'MY_LETTER_LANDING_PAGE_CHALLENGING',
  'LITTLE_ACTS',
  'SELF_HELP_TOOLKIT',
] as const;

export const urlMapping: ReadonlyMap<string, PlainScene> = new Map([
  ...linked.map((name) => [`NavigationScenes.${name}`, Scenes[name]] as const),
  ['NavigationScenes.HELPLINE', Scenes.COPING_CRISIS_FIRST],
  ['NavigationScenes.SELECT_LANGUAGE', Scenes.SELECT_LANGUAGE_SIDEBAR],
]);
