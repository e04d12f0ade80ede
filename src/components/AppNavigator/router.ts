import { CommonActions, createNavigationContainerRef, type NavigationState } from '@react-navigation/native';
import { defaultInitialScene } from './defaultInitialScene';
import { NavigationScenes as Scenes, type SceneKey } from './NavigationScenes';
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
const isOpen = (key: SceneKey, inputs: stack.Inputs): boolean => {
  const top = openScenes().at(-1);
  return top?.key === key && JSON.stringify(top.inputs) === JSON.stringify(inputs);
};

/** The page that the drawer shows when nothing else was asked for. */
const markedPage = (): SceneKey => (defaultInitialScene.SELF_HELP_TOOLKIT ? Scenes.SELF_HELP_TOOLKIT : Scenes.HOME);

/** Every move between screens goes through these, by scene key. */
export const router = {
  push(key: SceneKey, inputs?: unknown): void {
    const now = Date.now();
    const given = stack.toInputs(inputs);
    const again = now - lastPush < DOUBLE_TAP && isOpen(key, given);
    lastPush = now;
    if (!again) apply((scenes) => stack.push(scenes, key, given));
  },
  jump: (key: SceneKey, inputs?: unknown): void => apply((scenes) => stack.jump(scenes, key, stack.toInputs(inputs))),
  popTo: (key: SceneKey, inputs?: unknown): void => apply((scenes) => stack.popTo(scenes, key, stack.toInputs(inputs))),
  replace: (key: SceneKey, inputs?: unknown): void =>
    apply((scenes) => stack.replace(scenes, key, stack.toInputs(inputs))),
  pop: (): void => apply(stack.pop),
  reset: (key: SceneKey): void => apply(() => stack.reset(key, markedPage())),
  /** The newest scene and how many are open; the drawer counts as one. */
  current: (): OpenScene | undefined => openScenes().at(-1),
  count: (): number => openScenes().length,
};

/** A move to another scene as data, so that tables can say where a button leads. */
export type SceneMove =
  | { push: SceneKey; inputs?: unknown }
  | { jump: SceneKey; inputs?: unknown }
  | { popTo: SceneKey; inputs?: unknown }
  | { replace: SceneKey; inputs?: unknown }
  | { pop: true };

export const follow = (move: SceneMove): void => {
  if ('push' in move) router.push(move.push, move.inputs);
  else if ('jump' in move) router.jump(move.jump, move.inputs);
  else if ('popTo' in move) router.popTo(move.popTo, move.inputs);
  else if ('replace' in move) router.replace(move.replace, move.inputs);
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
