import { use, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { follow } from '@/navigation/router';
import { LEVEL_DONE, type Dispatch, type RootState, type SelfHelpLevel } from '@/state';
import { telemetryContext } from '@/telemetry';
import { completeLevel, tellAndLeave, tellCompleted, type Tidings } from '../Levels';
import type { ModuleName, OwnResponse, SelfHelpModule, SliceOf } from './module';

type Bound<Creators> = {
  [Name in keyof Creators]: Creators[Name] extends (...values: infer Values) => unknown
    ? (...values: Values) => void
    : never;
};

const bind = (creators: object, dispatch: Dispatch) =>
  Object.fromEntries(
    Object.entries(creators).map(([name, creator]) => [name, (...values: unknown[]) => creator(...values)(dispatch)]),
  );

export interface Finish {
  /** The module counts as finished with this level. */
  counts?: true;
  /** Leaves nothing in My Space. */
  unrecorded?: true;
}

interface Ending extends Finish {
  /** In place of the usual words. */
  alert?: Tidings;
  /** A level that was done when the screen opened is left at once, without the alert. */
  firstTimeOnly?: true;
  /** In place of the way back to the menu. */
  exit?: () => void;
}

/** A module's own slice, and what its screens do to it. */
export const useModule = <Name extends ModuleName>(module: SelfHelpModule<Name>) => {
  const { creators, cards, completed, toMenu, state } = module;
  const dispatch = useDispatch();
  const telemetry = use(telemetryContext);
  const levels = useSelector((tree: RootState) => tree[state]);

  const [atFirst] = useState(levels);

  const leave = () => follow(toMenu);
  const isDone = (level: SelfHelpLevel) => levels[level].progressValue === LEVEL_DONE;
  const wasDone = (level: SelfHelpLevel) => atFirst[level].progressValue === LEVEL_DONE;
  const count = () => telemetry.trackModule(module.countedAs);
  const stamp = (level: SelfHelpLevel) =>
    creators.saveToMySpace(level, { timeofUpdate: new Date().toISOString() })(dispatch);

  const finish = (level: SelfHelpLevel, { counts, unrecorded }: Finish) => {
    const next = completeLevel({ creators, dispatch, level, cards });
    if (!unrecorded) stamp(level);
    if (counts) count();
    return next;
  };

  return {
    levels: levels as SliceOf<Name>['initialState'],
    /** The slice's creators, ready to call: `change.setReminder('Yes, once')`. */
    change: bind(creators, dispatch) as Omit<Bound<SliceOf<Name>['creators']>, 'setResponse'> & {
      setResponse: (...response: OwnResponse<Name>) => void;
    },
    isDone,
    /** The same for the moment at which the screen opened. */
    wasDone,
    /** Gives the level's record in My Space the time of now. */
    stamp,
    /** Counts the module as finished; only the first time counts. */
    count,
    /** Marks the level as done, records it and opens the next one, without a word and without a move. */
    markDone: (level: SelfHelpLevel, how: Finish = {}): void => void finish(level, how),
    /** The same for the last page of a level, which somebody may only be reading again. */
    reachEnd: (level: SelfHelpLevel, how: Finish = {}): void => {
      if (!isDone(level)) finish(level, how);
    },
    /** The same as the end of an exercise: it says so and leads back to the menu. */
    complete: (level: SelfHelpLevel, { alert, firstTimeOnly, exit = leave, ...how }: Ending = {}): void => {
      const isKnown = firstTimeOnly && wasDone(level);
      const next = finish(level, how);
      if (isKnown) exit();
      else if (alert) tellAndLeave(alert, exit);
      else tellCompleted(next, completed, exit);
    },
    /** Says that the module's last level is done, and leads back to the menu. */
    sayCompleted: () => tellCompleted(undefined, completed, leave),
  };
};
