/**
 * Gives the films their drawing size and maps each video's key to a loader for its panels. The
 * size, 320 wide and 200 high, is the unit in which the films place things, so x 160 is the
 * middle.
 */
export const FILM_GRID = [320, 200] as const;

/** The film of each video, loaded when it is opened. */
export const films = {
  // The import stands inside a function, so a film's module is fetched on the first call; later
  // calls get the same module. The loader returns a promise of the module, whose panels are under
  // its film export. Paths are written out in full so that the bundler can split them.
  CLIENT_VIDEO: () => import('./tailor'),
  COUNSELLING_MEANS_WEAK: () => import('./runner'),
  EMOTIONS_MOOD: () => import('./weather'),
  EXPERT_VIDEO_V3: () => import('./firstVisit'),
  HOLD_ON_EDITED: () => import('./holdOn'),
  PREFER_FRIENDS_OR_FAMILY: () => import('./twoTeas'),
  WHY_PELORIN: () => import('./why'),
  WHAT_IS_PELORIN: () => import('./what'),
  SCARED_AFFECT_JOB_FAMILY: () => import('./whoWillKnow'),
  SAILED_ALONG: () => import('./boat'),
  TALKING_MAY_MAKE_WORSE: () => import('./steam'),
  ART_OF_SUPPORTING: () => import('./supporting'),
  MENS_MENTAL_HEALTH: () => import('./men'),
  SMILE: () => import('./smile'),
  BREAKING_BARRIERS: () => import('./wall'),
  KNOWLEDGE_CLEARS_THE_WAY: () => import('./lamp'),
  BREAKING_BARRIERS_TO_MENTAL_HEALTH_CARE: () => import('./waysRound'),
};
