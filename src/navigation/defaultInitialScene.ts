import { NavigationScenes as Scenes, type SceneKey } from './NavigationScenes';

/** What the router can open first, and alone. The start menu and the sign-in choose; anything else means home. */
const firstScenes: readonly SceneKey[] = [
  Scenes.ABOUT,
  Scenes.COPING_WITH_CRISIS,
  Scenes.SELF_DISCOVERY,
  Scenes.BREAKINGBARRIERS,
  Scenes.SELFCRITICALITY,
  Scenes.MANAGINGWORRY,
  Scenes.NEGATIVETHOUGHTS,
  Scenes.CALMINGSOOTHING,
  Scenes.MANAGINGANGER,
  Scenes.BEHAVIOURALACTIVATION,
  Scenes.MANAGINGANXIETY,
  Scenes.SELF_HELP_TOOLKIT,
  Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_DASHBOARD,
];

/** The flag stays up until the router opens anew, so the drawer still shows the toolkit after a start there. */
export const defaultInitialScene = { SELF_HELP_TOOLKIT: false };

export const raiseFirstScene = (key?: SceneKey): void => {
  defaultInitialScene.SELF_HELP_TOOLKIT = key === Scenes.SELF_HELP_TOOLKIT;
};

/** The stack scene to open alone, or none when the drawer opens first. */
export const firstStackScene = (key?: SceneKey): SceneKey | undefined => firstScenes.find((scene) => scene === key);
