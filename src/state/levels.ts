import { whole } from './merging/parts';
import { namedRecords, orderOf } from './merging/records';

/** The ring of a level shows an eighth until the level is done, then the full circle. */
export const LEVEL_OPEN = 12.5;
export const LEVEL_DONE = 100;

export interface LevelState<Responses extends object = object> {
  isLocked: boolean;
  progressValue: number;
  responses: Responses;
}

/** What a feature leaves in My Space. `reportType` tells the kinds apart where a level has several. */
export interface MySpaceRecord {
  /** Moment of the save, as ISO text like every moment in the tree. */
  timeofUpdate: string;
  reportType?: string;
  /** Stands in for the moment where the record before it came from a phone whose clock is ahead. */
  order?: number;
}

/** Puts a record in the place of the earlier one of its kind, or at the end when it is the first. */
export function keepLatest<R extends MySpaceRecord>(records: readonly R[], record: R): R[] {
  const isEarlier = ({ reportType }: R) => reportType === record.reportType;
  const last = Math.max(...records.filter(isEarlier).map(orderOf));
  const latest = last > orderOf(record) ? { ...record, order: last + 1 } : record;
  return records.some(isEarlier)
    ? records.map((earlier) => (isEarlier(earlier) ? latest : earlier))
    : [...records, latest];
}

/** What every feature with levels keeps. `Answers` holds the kind of answers that each level takes. */
export type LevelsState<Answers extends Record<string, object>, Saved extends MySpaceRecord = MySpaceRecord> = {
  [Level in keyof Answers]: LevelState<Answers[Level]>;
} & { savedPostersMySpace: Record<keyof Answers, Saved[]> };

export const mySpacePart = namedRecords('savedPostersMySpace', 'reportType');

/** A level's lock and progress go their own ways: unlocking it on one phone must not empty it on the other. */
export const levelParts = <Level extends string>(levels: readonly Level[]) => [
  mySpacePart,
  ...levels.flatMap((level) => [whole(`${level}.isLocked`), whole(`${level}.progressValue`)]),
];

type AnswersTo<Answers> = {
  [Level in keyof Answers]: [level: Level, response: Partial<Answers[Level]>];
}[keyof Answers];

interface LevelOptions<Prefix extends string, SaveType extends string> {
  /** Begins the types of the feature's own actions. */
  prefix: Prefix;
  saveType: SaveType;
  /** Progress counts as a change for the backup, as answers and saved records always do. */
  isProgressSynced: boolean;
}

/** The rows that every slice with levels has: lock, progress and answers of a level, and its My Space list. */
export const levelRows =
  <Answers extends Record<string, object>, Saved extends MySpaceRecord = MySpaceRecord>() =>
  <const Prefix extends string, const SaveType extends string>(options: LevelOptions<Prefix, SaveType>) => {
    type Level = keyof Answers;
    type State = LevelsState<Answers, Saved>;
    const { prefix, saveType, isProgressSynced } = options;

    const inLevel = <S extends State>(slice: S, level: Level, change: Partial<LevelState>): S => ({
      ...slice,
      [level]: { ...slice[level], ...change },
    });

    return [
      {
        type: `${prefix}SET_LOCKED_STATE`,
        creator: 'setLockedState',
        fields: ['level', 'isLocked'],
        change: <S extends State>(slice: S, level: Level, isLocked: boolean) => inLevel(slice, level, { isLocked }),
      },
      {
        type: `${prefix}SET_PROGRESS`,
        creator: 'setProgressValue',
        fields: ['level', 'progressValue'],
        change: <S extends State>(slice: S, level: Level, progressValue: number) =>
          inLevel(slice, level, { progressValue }),
        synced: isProgressSynced,
      },
      {
        // An entry replaces the earlier one under its key whole; entries that are not named stay.
        type: `${prefix}SET_RESPONSE`,
        creator: 'setResponse',
        fields: ['level', 'response'],
        change: <S extends State>(slice: S, ...[level, response]: AnswersTo<Answers>) =>
          inLevel(slice, level, { responses: { ...slice[level].responses, ...response } }),
        synced: true,
      },
      {
        type: saveType,
        creator: 'saveToMySpace',
        fields: ['levelNumber', 'posterResponses'],
        change: <S extends State>(slice: S, level: Level, record: Saved): S => ({
          ...slice,
          savedPostersMySpace: {
            ...slice.savedPostersMySpace,
            [level]: keepLatest(slice.savedPostersMySpace[level], record),
          },
        }),
        synced: true,
      },
    ] as const;
  };
