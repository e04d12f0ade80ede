import { NavigationScenes as Scenes, type SceneKey } from './NavigationScenes';

export type Inputs = Record<string, unknown>;

/** One open scene. Its id stays as long as it is open, so its screen keeps what was typed into it. */
export interface OpenScene {
  id: string;
  key: SceneKey;
  inputs: Inputs;
}

export type Stack = readonly OpenScene[];

export const drawerPages: readonly SceneKey[] = [Scenes.HOME, Scenes.MY_SPACE, Scenes.SELF_HELP_TOOLKIT, Scenes.EULA];

let opened = 0;

export const open = (key: SceneKey, inputs: Inputs = {}): OpenScene => ({
  id: `scene-${(opened += 1)}`,
  key,
  inputs,
});

const isDrawer = (scene: OpenScene): boolean => scene.key === Scenes.ROOT;

const openDrawer = (page: SceneKey = Scenes.HOME): OpenScene => open(Scenes.ROOT, { page });

/** The stack down to and including its newest scene that fits, or nothing. */
const downTo = (stack: Stack, fits: (scene: OpenScene) => boolean): Stack | undefined => {
  const at = stack.findLastIndex(fits);
  return at < 0 ? undefined : stack.slice(0, at + 1);
};

const withTop = (stack: Stack, inputs: Inputs): Stack => {
  const top = stack.at(-1);
  if (!top || Object.keys(inputs).length === 0) return stack;
  return [...stack.slice(0, -1), { ...top, inputs: { ...top.inputs, ...inputs } }];
};

export const push = (stack: Stack, key: SceneKey, inputs: Inputs): Stack => [...stack, open(key, inputs)];

export const jump = (stack: Stack, key: SceneKey, inputs: Inputs): Stack => {
  if (drawerPages.includes(key)) {
    const drawer = downTo(stack, isDrawer) ?? [openDrawer(key)];
    return withTop(drawer, { ...inputs, page: key });
  }
  const living = downTo(stack, (scene) => scene.key === key);
  return living ? withTop(living, inputs) : push(stack, key, inputs);
};

/** Screens opened from a home card end at a module that is not beneath them: it opens above the drawer. */
export const popTo = (stack: Stack, key: SceneKey, inputs: Inputs): Stack => {
  if (drawerPages.includes(key) && !stack.some((scene) => scene.key === key)) return jump(stack, key, inputs);
  const living = downTo(stack, (scene) => scene.key === key);
  if (living) return withTop(living, inputs);
  return push(downTo(stack, isDrawer) ?? [openDrawer()], key, inputs);
};

export const replace = (stack: Stack, key: SceneKey, inputs: Inputs): Stack => [
  ...stack.slice(0, -1),
  open(key, inputs),
];

export const pop = (stack: Stack): Stack => (stack.length > 1 ? stack.slice(0, -1) : stack);

export const reset = (key: SceneKey, page?: SceneKey): Stack => [
  key === Scenes.ROOT || drawerPages.includes(key) ? openDrawer(key === Scenes.ROOT ? page : key) : open(key),
];
