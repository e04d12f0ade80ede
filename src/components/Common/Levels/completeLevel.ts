import { moveLater } from '@/navigation/router';
import { Translation } from '@/locales';
import { LEVEL_DONE, type Dispatch, type SelfHelpLevel } from '@/state';
import { showAlert } from '@/state/alerts';

type Change<Level, Value> = (level: Level, value: Value) => (dispatch: Dispatch) => void;

/** What every slice with levels offers, whatever it calls them. */
export interface LevelCreators<Level extends string = SelfHelpLevel> {
  setLockedState: Change<Level, boolean>;
  setProgressValue: Change<Level, number>;
}

export interface LevelTitle<Level extends string = SelfHelpLevel> {
  level: Level;
  text: string;
}

export interface Tidings {
  title: string;
  message?: string;
}

/** Says it, and leaves when the person has read it. */
export const tellAndLeave = (tidings: Tidings, leave: () => void): void =>
  showAlert({ ...tidings, buttons: [{ text: Translation('component_key_OKAY'), onPress: () => moveLater(leave) }] });

/** Says what is open now, or that the last level is done, and leaves when the person has read it. */
export const tellCompleted = (next: { text: string } | undefined, lastTitle: string, leave: () => void): void =>
  tellAndLeave(
    {
      title: next ? Translation('component_key_LEVEL_UNLOCKED') : lastTitle,
      message: next && `${next.text} ${Translation('component_key_IS_UNLOCKED')}`,
    },
    leave,
  );

interface Completion<Level extends string> {
  creators: LevelCreators<NoInfer<Level>>;
  dispatch: Dispatch;
  level: NoInfer<Level>;
  /** The feature's levels in their order, as its menu names them. */
  cards: readonly LevelTitle<Level>[];
}

/** Marks a level as done and opens the one after it. Gives that one, if there is any. */
export const completeLevel = <Level extends string>({
  creators,
  dispatch,
  level,
  cards,
}: Completion<Level>): LevelTitle<Level> | undefined => {
  const next = cards[cards.findIndex((card) => card.level === level) + 1];
  if (next) creators.setLockedState(next.level, false)(dispatch);
  creators.setProgressValue(level, LEVEL_DONE)(dispatch);
  return next;
};
