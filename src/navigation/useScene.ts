import { createContext, use, useEffect } from 'react';
import { hardwareBack } from '@/platform/hardwareBack';
import { askBeforeLeaving } from './back';
import { addBackHandler, addLeaveGuard } from './leaving';
import { SceneContext } from './SceneContext';

/** What the scene around a component was handed. It is another object after every move that brought inputs. */
export const InputsContext = createContext<object | undefined>(undefined);

/** The open scene around a component; outside the router there is none. */
export const useScene = () => use(SceneContext);

/** Answers the phone's back key while this component's scene is on top, or while it shows before there are any. */
export const useBackKey = (handle: () => boolean): void => {
  const scene = useScene();
  useEffect(() => (scene ? addBackHandler({ scene: scene.id, handle }) : hardwareBack.listen(handle)), [scene, handle]);
};

/**
 * Asks before the exercise is left by the phone's back key or the bar. `leave` resets what leaving costs
 * and says where to go. With `active` false, once the exercise is finished, nothing is asked any more.
 * Where `keepsProgress` holds, the question does not threaten a new start.
 */
export const useLeaveGuard = (leave: () => void, active = true, keepsProgress?: () => boolean): void => {
  const scene = useScene();
  useEffect(() => {
    if (!scene || !active) return undefined;
    return addLeaveGuard({ scene: scene.id, ask: () => askBeforeLeaving(leave, keepsProgress?.()) });
  }, [scene, leave, active, keepsProgress]);
};
