import { whole } from './joins';
import { sliceFromRows } from './slice';

/** An activity in one language. */
export interface LittleActsDRO {
  language: string;
  description?: string | null;
  /** Where its picture lies. */
  url?: string | null;
}

export interface LittleActsGroup {
  groupId: string | number;
  littleActsDROList: LittleActsDRO[];
  /** How often the person has done it in this period. */
  countValue: number;
  isSelected: boolean;
}

export interface LittleActsState {
  response: LittleActsGroup[];
  /** Lists of one; `leastPerformed` is empty until something has been picked. */
  mostPerformed: LittleActsGroup[];
  leastPerformed: LittleActsGroup[];
  averageCount: number;
  totalCounts: number;
  levelNumber: number;
  month: number;
  week: number;
  /** Moment of the first pick, from which the weeks are counted. */
  date: string;
  selectedActivities: number;
  showMainIntro: boolean;
  /** The next fetch asks for the month of this moment. */
  apiSyncDate: string;
}

/** The first of the month before. Month and day are set in one go, or 31 March would run over into March again. */
export function aMonthAgo(): string {
  const moment = new Date();
  moment.setMonth(moment.getMonth() - 1, 1);
  return moment.toISOString();
}

/** What begins again with each new list of activities. */
const freshPeriod = {
  mostPerformed: [],
  leastPerformed: [],
  averageCount: 0,
  totalCounts: 0,
  levelNumber: 0,
  week: 0,
  selectedActivities: 0,
};

export const initialLittleActsState: LittleActsState = {
  ...freshPeriod,
  response: [],
  month: 1,
  date: new Date().toISOString(),
  showMainIntro: true,
  apiSyncDate: aMonthAgo(),
};

/** Counts at which levels one to nine begin. */
const LEVEL_STARTS = [3, 10, 25, 50, 100, 200, 400, 700, 1000];

const levelAt = (count: number) => LEVEL_STARTS.filter((start) => count >= start).length;

const picksOf = (list: readonly LittleActsGroup[]) => list.filter(({ isSelected }) => isSelected);

const picked = ({ response }: LittleActsState) => picksOf(response);

/** The picked activity that beats all others; among equals the last one in the list. */
const winner = (slice: LittleActsState, beats: (one: number, other: number) => boolean) =>
  picked(slice).reduce<LittleActsGroup[]>(
    ([best], group) => [best && beats(best.countValue, group.countValue) ? best : group],
    [],
  );

const totalCount = (slice: LittleActsState) => picked(slice).reduce((total, { countValue }) => total + countValue, 0);

type GroupId = Pick<LittleActsGroup, 'groupId'>;

const changeGroup = (
  { response }: LittleActsState,
  { groupId }: GroupId,
  change: (group: LittleActsGroup) => Partial<LittleActsGroup>,
) => response.map((group) => (group.groupId === groupId ? { ...group, ...change(group) } : group));

/** The month of a list, counted through the years. Its fetch tells the year: at New Year, to within a day. */
function monthCount(month: number, fetched: string): number {
  const moment = new Date(fetched);
  const fetchedIn = moment.getUTCFullYear() * 12 + moment.getUTCMonth() + 1;
  return month + 12 * Math.round((fetchedIn - month) / 12);
}

export const littleActs = sliceFromRows(
  initialLittleActsState,
  [
    {
      type: 'LA_SET_PROGRESS_DATA',
      creator: 'setLittleActsState',
      fields: ['data'],
      change: (slice: LittleActsState, response: LittleActsGroup[]) => ({
        ...slice,
        ...freshPeriod,
        response,
        month: new Date().getMonth() + 1,
      }),
    },
    {
      type: 'LA_SELECT_ACTIVITY',
      creator: 'setLittleActsSelectActivity',
      fields: ['data'],
      change: (slice: LittleActsState, group: GroupId) => ({
        ...slice,
        response: changeGroup(slice, group, () => ({ isSelected: true })),
        selectedActivities: slice.selectedActivities + 1,
      }),
    },
    {
      type: 'LA_INCREMENT_COUNT_VALUE',
      creator: 'setLittleActsCountValue',
      fields: ['data'],
      change: (slice: LittleActsState, group: GroupId) => ({
        ...slice,
        response: changeGroup(slice, group, ({ countValue }) => ({ countValue: countValue + 1 })),
        // The total itself follows with its own action, so this tap is not in it yet.
        levelNumber: levelAt(slice.totalCounts + 1),
      }),
    },
    {
      type: 'LA_SET_MOST_PERFORMED',
      creator: 'setLittleActsMostPerformed',
      fields: [],
      change: (slice: LittleActsState) => ({
        ...slice,
        mostPerformed: winner(slice, (one, other) => one > other),
      }),
    },
    {
      type: 'LA_SET_LEAST_PERFORMED',
      creator: 'setLittleActsLeastPerformed',
      fields: [],
      change: (slice: LittleActsState) => ({
        ...slice,
        leastPerformed: winner(slice, (one, other) => one < other),
      }),
    },
    {
      type: 'LA_SET_TOTAL_COUNT',
      creator: 'setLittleActsTotalCount',
      fields: [],
      change: (slice: LittleActsState) => ({ ...slice, totalCounts: totalCount(slice) }),
    },
    {
      type: 'LA_SET_AVERAGE_COUNT',
      creator: 'setLittleActsAverageCount',
      fields: [],
      change: (slice: LittleActsState) => ({
        ...slice,
        averageCount: Math.floor(totalCount(slice) / Math.max(1, picked(slice).length)),
      }),
    },
    { type: 'LA_SHOW_MAIN_INTRO', creator: 'setLittleActsShowMainIntro', field: 'data', path: 'showMainIntro' },
    { type: 'LA_SET_WEEK_NUMBER', creator: 'setLittleActsWeekNumber', field: 'data', path: 'week' },
    { type: 'LA_SET_DATE', creator: 'setLittleActsDate', field: 'data', path: 'date' },
    { type: 'LA_SET_API_SYNC_DATE', creator: 'setLittleActsApiSyncDate', field: 'data', path: 'apiSyncDate' },
  ],
  [
    {
      ...whole(
        'response',
        'month',
        'apiSyncDate',
        'mostPerformed',
        'leastPerformed',
        'averageCount',
        'totalCounts',
        'levelNumber',
        'week',
        'date',
        'selectedActivities',
      ),
      essence: ([response]) => picksOf(response as LittleActsGroup[]),
      // A month ends the one before. Within it, a list that was only fetched must not beat what was picked elsewhere.
      rank: ([response, month, fetched]) => {
        const list = response as LittleActsGroup[];
        if (list.length === 0) return 0;
        return 2 * monthCount(month as number, fetched as string) + Math.sign(picksOf(list).length);
      },
    },
  ],
);

export const {
  setLittleActsState,
  setLittleActsSelectActivity,
  setLittleActsCountValue,
  setLittleActsMostPerformed,
  setLittleActsLeastPerformed,
  setLittleActsTotalCount,
  setLittleActsAverageCount,
  setLittleActsShowMainIntro,
  setLittleActsWeekNumber,
  setLittleActsDate,
  setLittleActsApiSyncDate,
} = littleActs.creators;
