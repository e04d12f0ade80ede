import { defineCall, jsonHeaders } from '@/backend/defineCall';
import { headerNames, paths } from '@/backend/protocol';
import { isId, isText, listOf, maybe, recordOf, shaped } from '@/backend/shapes';
import type { LittleActsDRO } from '@/state';

const isVersion = recordOf<LittleActsDRO>({ language: isText, description: maybe(isText), url: maybe(isText) });
const isReply = maybe(listOf(recordOf({ groupId: isId, littleActsDROList: listOf(isVersion) })));

/** Asks with the month of the stored list, such as "2026-02". Gives a newer list, or null when there is none. */
const getNewerList = defineCall({
  method: 'GET',
  path: (month: string) => `${paths.littleActs}/${month}`,
  headers: (token) => ({ ...jsonHeaders, [headerNames.token]: token }),
  takeBare: shaped(isReply),
});

type Asked = { date: string; before: string | false };

/** Somebody without a list gets one by the month `before`, while the backend's calendar is still behind the phone's. */
export async function getLittleActsActivity(token: string, { date, before }: Asked) {
  const newer = await getNewerList(token, date);
  return newer.ok && newer.value === null && before ? getNewerList(token, before) : newer;
}
