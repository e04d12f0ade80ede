import { createContext, use, useEffect } from 'react';
import { hardwareBack } from '@/platform/hardwareBack';
import { askBeforeLeaving, type Loss } from './back';
import { addBackHandler, addLeaveGuard } from './leaving';
import { moveLater, router } from './router';
import { SceneContext } from './SceneContext';
import type { PlainScene } from './sceneInputs';

/** What the scene around a component was handed. It is another object after every move that brought inputs. */
export const InputsContext = createContext<object | undefined>(undefined);

/** The open scene around a component; outside the router there is none. */
export const useScene = () => use(SceneContext);

/** Whether this component's scene is in sight still: an answer may come long after it was left, and then moves nobody. */
export const useIsInSight = (): (() => boolean) => {
  const scene = useScene();
  return () => router.current()?.id === scene?.id;
};

/** Answers the phone's back key while this component's scene is on top, or while it shows before there are any. */
export const useBackKey = (handle: () => boolean): void => {
  const scene = useScene();
  useEffect(() => (scene ? addBackHandler({ scene: scene.id, handle }) : hardwareBack.listen(handle)), [scene, handle]);
};

/**
 * Asks before the phone's back key or the bar closes this component's scene, as long as that would lose something.
 * A yes gives it up by `forget` and leads home if that was pressed, else to the menu. What was finished or saved is
 * never at stake.
 */
export const useLeaveGuard = (menu: PlainScene | undefined, loss: Loss | undefined, forget?: () => void): void => {
  const scene = useScene();
  useEffect(() => {
    if (!scene || !menu || !loss) return undefined;
    const ask = (go = () => router.popTo(menu)) =>
      askBeforeLeaving(loss, () => {
        forget?.();
        moveLater(go);
      });
    return addLeaveGuard({ scene: scene.id, ask });
  }, [scene, loss, menu, forget]);
};
