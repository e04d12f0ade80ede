import { useDispatch, useSelector } from 'react-redux';
import { moveLater, router } from '@/navigation/router';
import { useLeaveGuard } from '@/navigation/useScene';
import type { RootState, SelfHelpLevel } from '@/state';
import { completeLevel, resetLevels, tellCompleted } from '../Levels';
import type { SelfHelpModule } from './module';

/** What the screens of a module do to its levels. */
export const useModule = (module: SelfHelpModule) => {
  const { creators, cards, completed, root, state } = module;
  const dispatch = useDispatch();
  const levels = useSelector((tree: RootState) => tree[state]);

  const toRoot = () => router.popTo(root);
  /** The level's record in My Space, with the time of now. */
  const stamp = (level: SelfHelpLevel) =>
    creators.saveToMySpace(level, { timeofUpdate: new Date().toISOString() })(dispatch);

  return {
    levels,
    stamp,
    /** Marks the level as done, opens the next one, says so, and leads back to the module. */
    complete: (level: SelfHelpLevel) => {
      const next = completeLevel({ creators, dispatch, level, cards, save: () => stamp(level) });
      tellCompleted(next, completed, toRoot);
    },
    /** Says that the module's last level is done, and leads back to the module. */
    sayCompleted: () => tellCompleted(undefined, completed, toRoot),
  };
};

interface Costs {
  /** These levels count as not done. */
  resets?: readonly SelfHelpLevel[];
  /** Whatever else goes with the exercise. */
  onLeave?: () => void;
}

/** Asks before the exercise is left, and makes the person pay for a yes no more than is named here. */
export const useModuleGuard = ({ creators, root }: SelfHelpModule, { resets = [], onLeave }: Costs = {}): void => {
  const dispatch = useDispatch();
  useLeaveGuard(() => {
    resetLevels(creators, dispatch, resets);
    onLeave?.();
    moveLater(() => router.jump(root));
  });
};
