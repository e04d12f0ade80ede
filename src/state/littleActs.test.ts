/*
 * Checks the reducer, the creators and the month helpers of `littleActs` without a store.
 * `playThrough` keeps a slice in a closure, and its `begin`, `pick` and `count` each pass creators
 * a dispatch that replaces this slice, so a test reads the latest state through `now`. The month
 * tests call the helpers directly, two of them under a set clock that is put back after each test.
 */
import { afterEach, expect, it, vi } from 'vitest';

import { aMonthAgo, littleActs, monthOfList, monthText, type LittleActsGroup } from './littleActs';
import type { StoreAction } from './slice';

const group = (groupId: string): LittleActsGroup => ({
  groupId,
  littleActsDROList: [],
  countValue: 0,
  isSelected: false,
});

const {
  setLittleActsAverageCount,
  setLittleActsCountValue,
  setLittleActsLeastPerformed,
  setLittleActsMostPerformed,
  setLittleActsSelectActivity,
  setLittleActsState,
  setLittleActsTotalCount,
} = littleActs.creators;

/** Dispatches as the progress screen does. */
function playThrough() {
  let slice = littleActs.initialState;
  const dispatch = (action: StoreAction) => (slice = littleActs.reducer(slice, action));
  return {
    begin: (...groups: string[]) => setLittleActsState(groups.map(group))(dispatch),
    // The least performed is worked out from the picked groups, so it has to follow the pick that
    // changes them.
    pick(groupId: string) {
      setLittleActsSelectActivity({ groupId })(dispatch);
      setLittleActsLeastPerformed()(dispatch);
    },
    // The level is taken from the total before this tap plus one, so the total must be refreshed
    // on each tap or the next level would lag.
    count(groupId: string) {
      setLittleActsCountValue({ groupId })(dispatch);
      setLittleActsMostPerformed()(dispatch);
      setLittleActsLeastPerformed()(dispatch);
      setLittleActsTotalCount()(dispatch);
      setLittleActsAverageCount()(dispatch);
    },
    now: () => slice,
  };
}

afterEach(() => vi.useRealTimers());

// Times without a zone are read as local, so the rows hold in any time zone. 31 March is the day
// whose number February lacks.
it.each([
  ['2025-01-15T10:00', '2024-12'],
  ['2024-03-31T23:59', '2024-02'],
  ['2024-12-01T00:00', '2024-11'],
])('asks on %s at first for %s, wherever the clock stood when the acts were opened', (now, month) => {
  vi.setSystemTime(new Date(now));
  expect(monthText(monthOfList(littleActs.initialState))).toBe(month);
  expect(new Date(aMonthAgo()).toLocaleDateString('sv')).toBe(`${month}-01`);
});

// For month 3 fetched in February 2026, rounding to the nearest year gives March 2026, not March
// 2025.
it.each([
  [3, '2026-02-28T12:00:00Z', '2026-03'],
  [1, '2025-12-31T12:00:00Z', '2026-01'],
  [12, '2026-01-01T12:00:00Z', '2025-12'],
])(
  'knows the month %i of its list where the moment of the fetch, %s, fell into another',
  (month, apiSyncDate, text) => {
    const response = [group('walk')];
    expect(monthText(monthOfList({ ...littleActs.initialState, response, month, apiSyncDate }))).toBe(text);
  },
);

// Most rows sit on a threshold or just below it: 9 acts are still level 1, the tenth makes level
// 2.
it.each([
  [2, 0],
  [3, 1],
  [9, 1],
  [10, 2],
  [25, 3],
  [50, 4],
  [99, 4],
  [100, 5],
  [200, 6],
  [400, 7],
  [700, 8],
  [999, 8],
  [1001, 9],
])('gives for %i acts level %i', (acts, level) => {
  const play = playThrough();
  play.begin('call a friend');
  play.pick('call a friend');
  for (let done = 0; done < acts; done += 1) play.count('call a friend');
  expect(play.now()).toMatchObject({ totalCounts: acts, levelNumber: level });
});

it('sums up the picked activities and begins again with a new list', () => {
  const play = playThrough();
  play.begin('walk', 'sing', 'rest', 'write');
  ['walk', 'sing', 'rest'].forEach(play.pick);
  ['walk', 'rest', 'walk', 'rest', 'sing'].forEach(play.count);

  const { mostPerformed, leastPerformed, averageCount, selectedActivities, date } = play.now();
  // Walk and rest both stand at 2, and the later one in the list wins.
  expect(mostPerformed).toMatchObject([{ ...group('rest'), countValue: 2, isSelected: true }]);
  expect(leastPerformed).toMatchObject([{ ...group('sing'), countValue: 1, isSelected: true }]);
  // Five acts over three picked activities are 1.67, rounded down to 1. "write" was not picked and
  // doesn't count.
  expect({ averageCount, selectedActivities }).toEqual({ averageCount: 1, selectedActivities: 3 });

  play.begin('paint');
  expect(play.now()).toMatchObject({
    response: [group('paint')],
    mostPerformed: [],
    leastPerformed: [],
    averageCount: 0,
    totalCounts: 0,
    selectedActivities: 0,
    date,
  });
});
