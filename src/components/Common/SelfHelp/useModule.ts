import { use, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { follow } from '@/navigation/router';
import { LEVEL_DONE, type Dispatch, type RootState, type SelfHelpLevel } from '@/state';
import { telemetryContext } from '@/telemetry';
import { endLevel, sayLevelEnded } from '../Levels';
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

export interface Ending {
  /** The module counts as finished with this level. */
  counts?: true;
  /** Leaves nothing in My Space. */
  unrecorded?: true;
}

/** A module's own slice, and what its screens do to it. */
export const useModule = <Name extends ModuleName>(module: SelfHelpModule<Name>) => {
  const { creators, cards, completed, toMenu, state } = module;
  const dispatch = useDispatch();
  const telemetry = use(telemetryContext);
  const levels = useSelector((tree: RootState) => tree[state]);

  const [atFirst] = useState(levels);

  const isDone = (level: SelfHelpLevel) => levels[level].progressValue === LEVEL_DONE;
  const wasDone = (level: SelfHelpLevel) => atFirst[level].progressValue === LEVEL_DONE;
  const count = () => telemetry.trackModule(module.countedAs);
  const stamp = (level: SelfHelpLevel) =>
    creators.saveToMySpace(level, { timeofUpdate: new Date().toISOString() })(dispatch);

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
    end: (level: SelfHelpLevel, { counts, unrecorded }: Ending = {}): void => {
      endLevel(level, cards, creators, dispatch);
      if (!unrecorded) stamp(level);
      if (counts) count();
    },
    /** Says that a level has ended and what it opened, and leads back to the menu. */
    sayEnded: (level: SelfHelpLevel): void => sayLevelEnded(level, cards, completed, () => follow(toMenu)),
  };
};
