import { createWatchers } from '@/platform/watchers';
import type { Stack } from './stack';

/** Stands for as long as a screen holds something that would be lost with it. */
interface LeaveGuard {
  scene: string;
  /** Asks the person. A yes leads to where `go` does, or else to the menu that the screen belongs to. */
  ask: (go?: () => void) => void;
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

/** The guard to ask before these scenes close: that of the uppermost one which would lose something. */
export const guardOf = (closing: Stack): LeaveGuard | undefined => {
  const scene = closing.findLast(({ id }) => guards.some((guard) => guard.scene === id));
  return guards.find((guard) => guard.scene === scene?.id);
};

export const handledByScene = (scene: string): boolean =>
  handlers
    .filter((handler) => handler.scene === scene)
    .toReversed()
    .some(({ handle }) => handle());
