import { CommonActions, createNavigationContainerRef, type NavigationState } from '@react-navigation/native';
import { defaultInitialScene } from './defaultInitialScene';
import { NavigationScenes as Scenes, type SceneKey } from './NavigationScenes';
import type { PlainScene, SceneCall, SceneMove } from './sceneInputs';
import * as stack from './stack';
import type { OpenScene, Stack } from './stack';

/** The one route that the navigation library knows; which scene it shows travels in its parameters. */
export const SCENE_ROUTE = 'scene';

export type SceneParams = Record<typeof SCENE_ROUTE, Omit<OpenScene, 'id'>>;

export const navigation = createNavigationContainerRef<SceneParams>();

/** So long the second tap of a shaking hand may still reach the screen that is being left. */
const DOUBLE_TAP = 500;

export const toRoutes = (scenes: Stack) => ({
  index: scenes.length - 1,
  routes: scenes.map(({ id, key, inputs }) => ({ key: id, name: SCENE_ROUTE, params: { key, inputs } })),
});

export const openScenes = (): Stack => {
  const state = navigation.isReady()
    ? (navigation.getRootState() as NavigationState<SceneParams> | undefined)
    : undefined;
  return (state?.routes ?? []).map(({ key, params }) => ({ ...(params as SceneParams['scene']), id: key }));
};

const apply = (change: (scenes: Stack) => Stack): void => {
  const before = openScenes();
  if (!before.length) return;
  const after = change(before);
  if (after !== before) navigation.dispatch(CommonActions.reset(toRoutes(after)));
};

let lastPush = 0;

/** Whether this very page is in sight. One scene can show several, such as the pages of a report. */
const isOpen = (key: SceneKey, inputs: object): boolean => {
  const top = openScenes().at(-1);
  return top?.key === key && JSON.stringify(top.inputs) === JSON.stringify(inputs);
};

/** The page that the drawer shows when nothing else was asked for. */
const markedPage = (): SceneKey => (defaultInitialScene.SELF_HELP_TOOLKIT ? Scenes.SELF_HELP_TOOLKIT : Scenes.HOME);

const push = (key: SceneKey, inputs: object = {}): void => {
  const now = Date.now();
  const again = now - lastPush < DOUBLE_TAP && isOpen(key, inputs);
  lastPush = now;
  if (!again) apply((scenes) => stack.push(scenes, key, { ...inputs }));
};

const moveBy =
  (way: typeof stack.jump) =>
  (key: SceneKey, inputs?: object): void =>
    apply((scenes) => way(scenes, key, { ...inputs }));

const ways = { push, jump: moveBy(stack.jump), popTo: moveBy(stack.popTo), replace: moveBy(stack.replace) };

/** Every move between screens goes through these, by scene key. */
export const router = {
  ...(ways as Record<keyof typeof ways, (...scene: SceneCall) => void>),
  pop: (): void => apply(stack.pop),
  reset: (key: PlainScene): void => apply(() => stack.reset(key, markedPage())),
  /** The newest scene and how many are open; the drawer counts as one. */
  current: (): OpenScene | undefined => openScenes().at(-1),
  count: (): number => openScenes().length,
};

export const follow = (move: SceneMove): void => {
  if ('push' in move) ways.push(move.push, move.inputs);
  else if ('jump' in move) ways.jump(move.jump, move.inputs);
  else if ('popTo' in move) ways.popTo(move.popTo, move.inputs);
  else if ('replace' in move) ways.replace(move.replace, move.inputs);
  else router.pop();
};

/** The scene in sight; a drawer page is named with a leading underscore. */
export const currentSceneName = (): string => {
  const top = router.current();
  if (!top) return '';
  return top.key === Scenes.ROOT ? `_${String(top.inputs.page)}` : top.key;
};

/** A move that waits a moment, for a dialog to close, and is dropped when the person moved meanwhile. */
export const moveLater = (move: () => void, milliseconds = 150): void => {
  const from = router.current()?.id;
  setTimeout(() => {
    if (router.current()?.id === from) move();
  }, milliseconds);
};
