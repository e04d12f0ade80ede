import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useSelector } from 'react-redux';
import { useRefresh } from '@/components/Common/useRefresh';
import {
  monthOfList,
  monthText,
  presentMonth,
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
import { weekSince } from './period';

export const MOST_PICKS = 5;

const { dispatch } = store;
const actsOf = (tree: RootState) => tree.littleActsState;

/** A list wipes the picks and counts, so it is taken only in place of the month that was asked about. */
function mayBeginMonth(asked: string): boolean {
  const acts = actsOf(store.getState());
  // A quicker answer, or the backup, has begun the next one meanwhile.
  if (monthText(monthOfList(acts)) !== asked) return false;
  // Where the backend's calendar is ahead, a month ends when it ends on the phone: until then every opening brings a list.
  return acts.selectedActivities === 0 || asked !== monthText(presentMonth());
}

/** Where the backend's calendar is behind, the month was begun on the old list: its picks and counts move to the new one. */
function beginMonth(list: readonly Pick<LittleActsGroup, 'groupId' | 'littleActsDROList'>[]): void {
  const month = monthText(presentMonth());
  const kept = actsOf(store.getState()).response.flatMap((group) =>
    group.lately?.month === month ? [{ ...group, countValue: group.lately.count, isSelected: true }] : [],
  );
  const keptOf = (id: LittleActsGroup['groupId']) => kept.find(({ groupId }) => groupId === id);
  const gone = kept.filter(({ groupId }) => !list.some((group) => group.groupId === groupId));
  const fresh = list.map((group) => ({ countValue: 0, isSelected: false, ...keptOf(group.groupId), ...group }));
  setLittleActsState([...fresh, ...gone])(dispatch);
  if (kept.length > 0) setLittleActsDate(new Date().toISOString())(dispatch);
  setLittleActsApiSyncDate(new Date().toISOString())(dispatch);
}

/** The month's activities as they are stored, and how the asking for a newer list went. */
export function useMonthOfActs() {
  const acts = useSelector(actsOf);
  const month = monthOfList(acts);
  const date = monthText(month);
  const isFirst = acts.response.length === 0;

  const refresh = useRefresh(getLittleActsActivity, { date, before: isFirst && monthText(month - 1) }, (list) => {
    if (list && mayBeginMonth(date)) beginMonth(list);
  });

  // The page may stay open for days, and the month turn behind a dark screen.
  const { tryAgain } = refresh;
  useEffect(() => {
    const isOver = () => monthOfList(actsOf(store.getState())) < presentMonth();
    const watching = AppState.addEventListener('change', (state) => state === 'active' && isOver() && tryAgain());
    return () => watching.remove();
  }, [tryAgain]);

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
