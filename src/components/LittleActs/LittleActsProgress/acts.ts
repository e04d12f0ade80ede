import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useRefresh } from '@/components/Common/useRefresh';
import {
  setLittleActsApiSyncDate,
  setLittleActsAverageCount,
  setLittleActsCountValue,
  setLittleActsDate,
  setLittleActsLeastPerformed,
  setLittleActsMostPerformed,
  setLittleActsSelectActivity,
  setLittleActsState,
  setLittleActsTotalCount,
  setLittleActsWeekNumber,
  store,
  type LittleActsGroup,
  type RootState,
} from '@/state';
import { getLittleActsActivity } from './getLittleActsActivity';
import { monthText, weekSince } from './period';

export const MOST_PICKS = 5;

const { dispatch } = store;
const actsOf = (tree: RootState) => tree.littleActsState;

/** A list wipes the picks and counts, so it is taken only in place of the month that was asked about. */
function mayBeginMonth(asked: string): boolean {
  const { apiSyncDate, selectedActivities } = actsOf(store.getState());
  // A quicker answer, or the backup, has begun the next one meanwhile.
  if (monthText(apiSyncDate) !== asked) return false;
  // Where the backend's calendar is ahead, a month ends when it ends on the phone: until then every opening brings a list.
  return selectedActivities === 0 || asked !== monthText(new Date().toISOString());
}

/** The month's activities as they are stored, and how the asking for a newer list went. */
export function useMonthOfActs() {
  const acts = useSelector(actsOf);
  const asked = { date: monthText(acts.apiSyncDate) };

  const refresh = useRefresh(getLittleActsActivity, asked, (list) => {
    if (!list || !mayBeginMonth(asked.date)) return;
    setLittleActsState(list.map((group) => ({ ...group, countValue: 0, isSelected: false })))(dispatch);
    setLittleActsApiSyncDate(new Date().toISOString())(dispatch);
  });

  const firstPick = acts.leastPerformed.length > 0 ? acts.date : undefined;
  useEffect(() => {
    if (firstPick) setLittleActsWeekNumber(weekSince(firstPick))(dispatch);
  }, [firstPick]);

  return { acts, ...refresh };
}

/** Asks the store, not the card: a second tap may come before the card is drawn again. */
export function pick({ groupId }: LittleActsGroup): void {
  const { response, leastPerformed, selectedActivities } = actsOf(store.getState());
  if (selectedActivities >= MOST_PICKS || response.some((one) => one.groupId === groupId && one.isSelected)) return;
  if (leastPerformed.length === 0) setLittleActsDate(new Date().toISOString())(dispatch);
  setLittleActsSelectActivity({ groupId })(dispatch);
  setLittleActsLeastPerformed()(dispatch);
}

export function count(group: LittleActsGroup): void {
  setLittleActsCountValue(group)(dispatch);
  setLittleActsMostPerformed()(dispatch);
  setLittleActsLeastPerformed()(dispatch);
  setLittleActsTotalCount()(dispatch);
  setLittleActsAverageCount()(dispatch);
}
