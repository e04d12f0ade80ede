import { whole } from './merging/parts';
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
  /** How often in the month, on the phone's calendar, in which it was last picked or counted. */
  lately?: { month: string; count: number };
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
  /** When the list came. Other clients ask for the month of this moment, also without a list. */
  apiSyncDate: string;
}

/** "2026-02", as the backend takes it, of a month that is counted through the years. */
export const monthText = (month: number): string =>
  `${Math.floor(month / 12)}-${String((month % 12) + 1).padStart(2, '0')}`;

const monthIn = (moment: Date) => moment.getFullYear() * 12 + moment.getMonth();

/** On the phone's own calendar, counted through the years. */
export const presentMonth = (): number => monthIn(new Date());

/**
 * The month of the stored list, counted through the years. Its number says which; the moment of its fetch, which may
 * fall into another month in another place, only tells the year. Without a list, the month before is over.
 */
export function monthOfList({ response, month, apiSyncDate }: LittleActsState): number {
  if (response.length === 0) return presentMonth() - 1;
  const fetched = monthIn(new Date(apiSyncDate));
  return month - 1 + 12 * Math.round((fetched - month + 1) / 12);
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

const mostPerformed = (slice: LittleActsState) => winner(slice, (one, other) => one > other);
const leastPerformed = (slice: LittleActsState) => winner(slice, (one, other) => one < other);

const totalCount = (slice: LittleActsState) => picked(slice).reduce((total, { countValue }) => total + countValue, 0);

const averageCount = (slice: LittleActsState) => Math.floor(totalCount(slice) / Math.max(1, picked(slice).length));

type GroupId = Pick<LittleActsGroup, 'groupId'>;

const changeGroup = (
  { response }: LittleActsState,
  { groupId }: GroupId,
  change: (group: LittleActsGroup) => Partial<LittleActsGroup>,
) => response.map((group) => (group.groupId === groupId ? { ...group, ...change(group) } : group));

/** A new list may arrive days after the month has turned on this phone. What was done since goes over into it. */
const doneLately = ({ lately }: LittleActsGroup, times: 0 | 1) => {
  const month = monthText(presentMonth());
  return { lately: { month, count: (lately?.month === month ? lately.count : 0) + times } };
};

const actsIn = (values: unknown) => {
  const [response, month, apiSyncDate] = values as unknown[];
  return { response, month, apiSyncDate } as LittleActsState;
};

/**
 * A month ends the one before. Within it, a list that was only fetched must not beat what was picked elsewhere. Never goes
 * by this phone's calendar, or two phones might pass the acts to and fro for ever.
 */
const rankOf = (acts: LittleActsState) =>
  acts.response.length === 0 ? 0 : 2 * monthOfList(acts) + Math.sign(picked(acts).length);

export const littleActs = sliceFromRows(
  initialLittleActsState,
  [
    {
      type: 'LA_SET_PROGRESS_DATA',
      creator: 'setLittleActsState',
      fields: ['data'],
      change: (slice: LittleActsState, response: LittleActsGroup[]) => {
        const begun = { ...slice, ...freshPeriod, response, month: (presentMonth() % 12) + 1 };
        const totalCounts = totalCount(begun);
        return {
          ...begun,
          totalCounts,
          averageCount: averageCount(begun),
          levelNumber: levelAt(totalCounts),
          selectedActivities: picked(begun).length,
          mostPerformed: totalCounts > 0 ? mostPerformed(begun) : [],
          leastPerformed: leastPerformed(begun),
        };
      },
    },
    {
      type: 'LA_SELECT_ACTIVITY',
      creator: 'setLittleActsSelectActivity',
      fields: ['data'],
      change: (slice: LittleActsState, group: GroupId) => ({
        ...slice,
        response: changeGroup(slice, group, (one) => ({ isSelected: true, ...doneLately(one, 0) })),
        selectedActivities: slice.selectedActivities + 1,
      }),
    },
    {
      type: 'LA_INCREMENT_COUNT_VALUE',
      creator: 'setLittleActsCountValue',
      fields: ['data'],
      change: (slice: LittleActsState, group: GroupId) => ({
        ...slice,
        response: changeGroup(slice, group, (one) => ({ countValue: one.countValue + 1, ...doneLately(one, 1) })),
        // The total itself follows with its own action, so this tap is not in it yet.
        levelNumber: levelAt(slice.totalCounts + 1),
      }),
    },
    {
      type: 'LA_SET_MOST_PERFORMED',
      creator: 'setLittleActsMostPerformed',
      fields: [],
      change: (slice: LittleActsState) => ({ ...slice, mostPerformed: mostPerformed(slice) }),
    },
    {
      type: 'LA_SET_LEAST_PERFORMED',
      creator: 'setLittleActsLeastPerformed',
      fields: [],
      change: (slice: LittleActsState) => ({ ...slice, leastPerformed: leastPerformed(slice) }),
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
      change: (slice: LittleActsState) => ({ ...slice, averageCount: averageCount(slice) }),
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
      essence: (values) => [actsIn(values).month, picksOf(actsIn(values).response)],
      both: (ours, theirs) => (rankOf(actsIn(theirs)) > rankOf(actsIn(ours)) ? theirs : ours),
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
