import { defineCall, jsonHeaders } from '@/backend/defineCall';
import { headerNames, paths } from '@/backend/protocol';
import { isId, isText, listOf, maybe, recordOf, shaped } from '@/backend/shapes';
import type { LittleActsDRO } from '@/state';

const isVersion = recordOf<LittleActsDRO>({ language: isText, description: maybe(isText), url: maybe(isText) });
const isReply = maybe(listOf(recordOf({ groupId: isId, littleActsDROList: listOf(isVersion) })));

/** Asks with the month of the stored list, such as "2026-02". Gives a newer list, or null when there is none. */
export const getLittleActsActivity = defineCall({
  method: 'GET',
  path: ({ date }: { date: string }) => `${paths.littleActs}/${date}`,
  headers: (token) => ({ ...jsonHeaders, [headerNames.token]: token }),
  takeBare: shaped(isReply),
});
