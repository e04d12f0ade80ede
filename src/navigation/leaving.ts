import { createWatchers } from '@/platform/watchers';
import type { SceneKey } from './NavigationScenes';
import type { Stack } from './stack';

/** What it costs to leave an exercise, kept by the screen that would lose something. */
interface LeaveGuard {
  scene: string;
  /** Asks the person, and leaves if they say yes. */
  ask: () => void;
}

interface BackHandler {
  scene: string;
  /** Whether the press is dealt with. */
  handle: () => boolean;
}

const guards: LeaveGuard[] = [];
const handlers: BackHandler[] = [];

const { watch, tell } = createWatchers();
export const watchLeaving = watch;

const register =
  <Entry>(list: Entry[]) =>
  (entry: Entry): (() => void) => {
    list.push(entry);
    tell();
    return () => {
      const at = list.indexOf(entry);
      if (at >= 0) list.splice(at, 1);
      tell();
    };
  };

export const addLeaveGuard = register(guards);
export const addBackHandler = register(handlers);

/**
 * The guard that answers for the scene on top: its own, or that of a scene beneath it as long as
 * everything in between belongs to the same exercise.
 */
export const guardOf = (scenes: Stack, exerciseOf: (key: SceneKey) => string | undefined): LeaveGuard | undefined => {
  const top = scenes.at(-1);
  if (!top) return undefined;
  const exercise = exerciseOf(top.key);
  for (const scene of scenes.toReversed()) {
    if (scene !== top && (!exercise || exerciseOf(scene.key) !== exercise)) return undefined;
    const guard = guards.findLast((one) => one.scene === scene.id);
    if (guard) return guard;
  }
  return undefined;
};

export const handledByScene = (scene: string): boolean =>
  handlers
    .filter((handler) => handler.scene === scene)
    .toReversed()
    .some(({ handle }) => handle());
