import { isRecord } from '../layOver';
import { itemsAt, type Part } from './parts';

const memberOf = (value: unknown, member: string): unknown => (isRecord(value) ? value[member] : undefined);

/** Of two saved records the later one has the greater number. Those without a moment are all alike. */
export const orderOf = (record: unknown): number =>
  Math.max(Date.parse(String(memberOf(record, 'timeofUpdate'))) || 0, Number(memberOf(record, 'order')) || 0);

type Lists = Record<string, readonly unknown[]>;
type Listed = { list: string; record: unknown };

const listsIn = (value: unknown) => (isRecord(value) ? value : { '': value }) as Lists;

/**
 * A list, or a record of lists, with one record for each name: the record's member `by`, or else the record itself. Of
 * two with one name the later stays.
 */
export const namedRecords = <const Place extends string>(place: Place, by?: string): Part<Place> =>
  itemsAt<Place, unknown, Listed>(place, {
    apart: (value) =>
      new Map(
        Object.entries(listsIn(value)).flatMap(([list, records]) =>
          records.map((record) => [`${list}.${by === undefined ? record : memberOf(record, by)}`, { list, record }]),
        ),
      ),
    together(items, ours) {
      const lists: Lists = Object.fromEntries(Object.keys(listsIn(ours)).map((list) => [list, []]));
      for (const { list, record } of items.values()) lists[list] = [...(lists[list] ?? []), record];
      return isRecord(ours) ? lists : lists[''];
    },
    both: (ours, theirs) => (orderOf(theirs.record) > orderOf(ours.record) ? theirs : ours),
    // The same record may be worded otherwise on another phone.
    essence: ({ record }) => orderOf(record),
  });
