import { isRecord } from '../layOver';
import { named, itemsAt, type Part } from './parts';

type Journal = Record<string, unknown>;

const textsOf = (entry: unknown): unknown[] =>
  isRecord(entry) && Array.isArray(entry['answer']) ? entry['answer'] : [];

/** How far an entry has come: written, worked through, deleted. */
const stageOf = (entry: unknown) =>
  isRecord(entry) && entry['prev'] === 'deleted' ? Infinity : textsOf(entry).filter(Boolean).length;

const writtenAt = (entry: unknown) => Date.parse(String(textsOf(entry)[0])) || 0;

/** Tells the types where a journal is, so that no screen lists a kit or a plan as one. */
export interface DatedEntries<Place extends string = string> extends Part<Place> {
  holds: 'datedEntries';
}

/**
 * Entries under a running count, each beginning with its date, and known by that and its first text. They are numbered
 * anew by date when some arrive. Keys below `firstKey` hold something else, which the slice lists after this.
 */
export const datedEntries = <const Place extends string>(place: Place, { firstKey = 0 } = {}): DatedEntries<Place> => ({
  ...itemsAt<Place, Journal, unknown>(place, {
    apart: (journal) => {
      const entries = Object.entries(journal).filter(([key]) => Number(key) >= firstKey);
      return named(
        entries.map(([, entry]) => entry),
        (entry) => textsOf(entry).slice(0, 2).join(),
      );
    },
    together(items, ours) {
      const others = Object.entries(ours).filter(([key]) => Number(key) < firstKey);
      const entries = [...items.values()].map((entry) => ({ entry, time: writtenAt(entry) }));
      entries.sort((one, other) => one.time - other.time);
      return Object.fromEntries([...others, ...entries.map(({ entry }, at) => [firstKey + at, entry])]);
    },
    both: (ours, theirs) => (stageOf(theirs) > stageOf(ours) ? theirs : ours),
    essence: (entry) => [textsOf(entry), stageOf(entry)],
  }),
  holds: 'datedEntries',
});
