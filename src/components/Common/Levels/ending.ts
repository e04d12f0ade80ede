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

/** The level that opens once this one is done. `cards` are the feature's levels in their order. */
const levelAfter = <Level extends string>(level: Level, cards: readonly LevelTitle<Level>[]) =>
  cards[cards.findIndex((card) => card.level === level) + 1];

/** Marks a level as done and opens the one after it. */
export const endLevel = <Level extends string>(
  level: NoInfer<Level>,
  cards: readonly LevelTitle<Level>[],
  creators: LevelCreators<NoInfer<Level>>,
  dispatch: Dispatch,
): void => {
  const next = levelAfter(level, cards);
  if (next) creators.setLockedState(next.level, false)(dispatch);
  creators.setProgressValue(level, LEVEL_DONE)(dispatch);
};

/** Says what a level that has ended opened, or that it was the last, and leaves when the person has read it. */
export const sayLevelEnded = <Level extends string>(
  level: NoInfer<Level>,
  cards: readonly LevelTitle<Level>[],
  lastTitle: string,
  leave: () => void,
): void => {
  const next = levelAfter(level, cards);
  const title = next ? Translation('component_key_LEVEL_UNLOCKED') : lastTitle;
  tellAndLeave({ title, message: next && `${next.text} ${Translation('component_key_IS_UNLOCKED')}` }, leave);
};
