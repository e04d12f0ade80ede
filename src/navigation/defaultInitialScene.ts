import { NavigationScenes as Scenes, type SceneKey } from './NavigationScenes';

/**
 * Which scene the router opens first. The start menu and the sign-in decide it, the router raises the
 * flag, and it stays up until the router opens anew, so the drawer still shows the toolkit after a start there.
 */
export const defaultInitialScene = {
  HOME: false,
  ABOUT: false,
  SIGN_UP: false,
  EULA: false,
  MAIN: false,
  COPING_WITH_CRISIS: false,
  SELF_DISCOVERY: false,
  BREAKING_BARRIERS: false,
  SELF_CRITICALITY: false,
  MANAGING_WORRY: false,
  NEGATIVE_THOUGHTS: false,
  CALMING_SOOTHING: false,
  MANAGING_ANGER: false,
  BEHAVIOURAL_ACTIVATION: false,
  MANAGING_ANXIETY: false,
  SELF_HELP_TOOLKIT: false,
  PROFESSIONAL_CONNECT_EXPERT_SIDE_DASHBOARD: false,
  MY_LETTER_LANDING_PAGE: false,
  LITTLE_ACTS: false,
};

type FirstSceneFlag = keyof typeof defaultInitialScene;

const flagOfScene: Partial<Record<SceneKey, FirstSceneFlag>> = {
  [Scenes.ABOUT]: 'ABOUT',
  [Scenes.COPING_WITH_CRISIS]: 'COPING_WITH_CRISIS',
  [Scenes.SELF_DISCOVERY]: 'SELF_DISCOVERY',
  [Scenes.BREAKINGBARRIERS]: 'BREAKING_BARRIERS',
  [Scenes.SELFCRITICALITY]: 'SELF_CRITICALITY',
  [Scenes.MANAGINGWORRY]: 'MANAGING_WORRY',
  [Scenes.NEGATIVETHOUGHTS]: 'NEGATIVE_THOUGHTS',
  [Scenes.CALMINGSOOTHING]: 'CALMING_SOOTHING',
  [Scenes.MANAGINGANGER]: 'MANAGING_ANGER',
  [Scenes.BEHAVIOURALACTIVATION]: 'BEHAVIOURAL_ACTIVATION',
  [Scenes.MANAGINGANXIETY]: 'MANAGING_ANXIETY',
  [Scenes.SELF_HELP_TOOLKIT]: 'SELF_HELP_TOOLKIT',
  [Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_DASHBOARD]: 'PROFESSIONAL_CONNECT_EXPERT_SIDE_DASHBOARD',
};

/** Raises the flag of the scene the router was asked to open; anything without a flag means home. */
export const raiseFirstScene = (key?: string): void => {
  for (const flag of Object.keys(defaultInitialScene) as FirstSceneFlag[]) defaultInitialScene[flag] = false;
  defaultInitialScene[flagOfScene[key as SceneKey] ?? 'HOME'] = true;
};

/** The stack scene to open alone, or none when the drawer opens first. */
export const firstStackScene = (key?: string): SceneKey | undefined =>
  flagOfScene[key as SceneKey] ? (key as SceneKey) : undefined;
