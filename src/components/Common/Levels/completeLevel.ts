import { moveLater } from '@/navigation/router';
import { Translation } from '@/locales';
import { LEVEL_DONE, LEVEL_OPEN, type Dispatch } from '@/state';
import { showAlert } from '@/state/alerts';

type Level = 'level1' | 'level2' | 'level3';
type Change<Value> = (level: Level, value: Value) => (dispatch: Dispatch) => void;

/** What every slice with levels offers. */
export interface LevelCreators {
  setLockedState: Change<boolean>;
  setProgressValue: Change<number>;
}

export interface LevelTitle {
  level: Level;
  text: string;
}

const levels: readonly Level[] = ['level1', 'level2', 'level3'];

/** Says what is open now, or that the last level is done, and leaves when the person has read it. */
export const tellCompleted = (next: LevelTitle | undefined, lastTitle: string, leave: () => void): void =>
  showAlert({
    title: next ? Translation('component_key_LEVEL_UNLOCKED') : lastTitle,
    message: next && `${next.text} ${Translation('component_key_IS_UNLOCKED')}`,
    buttons: [{ text: Translation('component_key_OKAY'), onPress: () => moveLater(leave) }],
  });

interface Completion {
  creators: LevelCreators;
  dispatch: Dispatch;
  level: Level;
  /** The feature's levels in their order, as its menu names them. */
  cards: readonly LevelTitle[];
  /** Keeps the level's record for My Space. */
  save?: () => void;
}

/** Marks a level as done and opens the one after it. Gives that one, if there is any. */
export const completeLevel = ({ creators, dispatch, level, cards, save }: Completion): LevelTitle | undefined => {
  const next = cards[levels.indexOf(level) + 1];
  if (next) creators.setLockedState(next.level, false)(dispatch);
  creators.setProgressValue(level, LEVEL_DONE)(dispatch);
  save?.();
  return next;
};

/** What leaving an exercise halfway costs: these levels count as not done, and some are closed again. */
export const resetLevels = (
  { setLockedState, setProgressValue }: LevelCreators,
  dispatch: Dispatch,
  open: readonly Level[],
  locked: readonly Level[] = [],
): void => {
  open.forEach((level) => setProgressValue(level, LEVEL_OPEN)(dispatch));
  locked.forEach((level) => setLockedState(level, true)(dispatch));
};
