import { fingerprint, onceForEach } from './fingerprint';
import { isRecord } from './layOver';

/** How the two sides of a part stand to each other. */
export interface Meeting {
  /** Where only one side can be right, it is this phone's. */
  oursLeads: boolean;
  /** Each side changed the part without knowing what the other holds. */
  isClash: boolean;
  /** Whether both sides once had this item of a list, so that the one that lacks it has taken it out. */
  wasShared: (item: string) => boolean;
}

/**
 * How some places of a slice are joined when two phones went separate ways. A slice lists these after its rows.
 * What it does not list comes whole, in the largest pieces that hold nothing listed.
 */
export interface Join<Place extends string = string> {
  places: readonly Place[];
  /** The joined value of one place. */
  join: (ours: unknown, theirs: unknown, meeting: Meeting) => unknown;
  /** What of the places counts when asking whether they changed. Without it, all they hold. */
  essence?: (values: unknown[]) => unknown;
  /** In place of the fingerprint of the essence, where that is long. Its dot tells it from such a fingerprint. */
  mark?: (values: unknown[]) => string;
  /**
   * Of two sides that both changed the places, the one that ranks higher leads. Never goes by this phone's clock or
   * calendar, or two phones might pass the places to and fro for ever.
   */
  rank?: (values: unknown[]) => number;
  /** What stands in the list at the first place, each item as one text. Only so can a join tell what was taken out. */
  items?: (value: never) => string[];
}

/** These places come from one side, together and never item by item: this phone's if it changed them. */
export const whole = <const Place extends string>(...places: Place[]): Join<Place> => ({
  places,
  join: (ours, theirs, { oursLeads }) => (oursLeads ? ours : theirs),
});

/** Comes whole too, unless each side wrote there unknown to the other: then `both` makes one of the two. */
export const bothOnClash = <const Place extends string, Value>(
  place: Place,
  both: (leading: Value, other: Value, wasShared: Meeting['wasShared']) => Value,
  items?: (value: Value) => string[],
): Join<Place> => ({
  places: [place],
  join(ours, theirs, { oursLeads, isClash, wasShared }) {
    const [leading, other] = oursLeads ? [ours, theirs] : [theirs, ours];
    if (!isClash || !isRecord(other)) return leading;
    return isRecord(leading) ? both(leading as Value, other as Value, wasShared) : other;
  },
  ...(items && { items }),
});

/** Two lists without doubles, and without what either side took out. */
export const bothLists = (leading: readonly string[], other: readonly string[], wasShared: Meeting['wasShared']) =>
  [...new Set([...leading, ...other])].filter(
    (item) => !wasShared(item) || (leading.includes(item) && other.includes(item)),
  );

/** Two texts for one field stand in it one after the other, for the person to sort out. */
export function bothTexts(leading: string, other: string): string {
  // Another client may have stored anything there.
  if (typeof leading !== 'string' || typeof other !== 'string') return typeof other === 'string' ? other : leading;
  if (other.includes(leading.trim())) return other;
  const missing = other.split(';').filter((text) => !leading.includes(text.trim()));
  return missing.length === 0 ? leading : [leading, ...missing].map((text) => text.trim()).join('; ');
}

/** Says something of this phone and who holds it, so no backup has a say. */
export const thisPhoneOnly = <const Place extends string>(...places: Place[]): Join<Place> => ({
  places,
  join: (ours) => ours,
  essence: () => null,
});

const memberOf = (value: unknown, member: string): unknown => (isRecord(value) ? value[member] : undefined);
const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
const recordOf = (value: unknown) => (isRecord(value) ? value : {});

/** Of two saved records the later one has the greater number. Those without a moment are all alike. */
export const orderOf = (record: unknown): number =>
  Math.max(Date.parse(String(memberOf(record, 'timeofUpdate'))) || 0, Number(memberOf(record, 'order')) || 0);

/**
 * A list, or a record of lists, with one item for each name: the item's member `by`, or else the item itself. The side
 * that changed it is right. If both did, all names stay, each with its later item.
 */
export function namedRecords<const Place extends string>(place: Place, by?: string): Join<Place> {
  const nameOf = (item: unknown) => (by === undefined ? item : memberOf(item, by));

  function both(ours: unknown, theirs: unknown): unknown {
    if (isRecord(ours) && isRecord(theirs)) {
      return Object.fromEntries(Object.keys({ ...ours, ...theirs }).map((key) => [key, both(ours[key], theirs[key])]));
    }
    const ourNames = new Set(listOf(ours).map(nameOf));
    const latest = new Map<unknown, unknown>();
    const onlyTheirs = listOf(theirs).filter((item) => !ourNames.has(nameOf(item)));
    for (const item of [...onlyTheirs, ...listOf(ours), ...listOf(theirs)]) {
      const name = nameOf(item);
      if (!latest.has(name) || orderOf(item) > orderOf(latest.get(name))) latest.set(name, item);
    }
    return [...latest.values()];
  }

  // Two phones hold the same records in different orders.
  const essence = ([held]: unknown[]) =>
    Object.entries(isRecord(held) ? held : { held })
      .flatMap(([key, list]) => listOf(list).map((item) => JSON.stringify([key, nameOf(item), orderOf(item)])))
      .filter((item, at, all) => all.indexOf(item) === at)
      .sort();

  return {
    places: [place],
    join: (ours, theirs, { oursLeads, isClash }) => (isClash ? both(ours, theirs) : oursLeads ? ours : theirs),
    essence,
  };
}

const textsOf = (entry: unknown) => listOf(memberOf(entry, 'answer'));

/** An entry only ever moves one way: written, worked through, deleted. */
const stageOf = (entry: unknown) =>
  memberOf(entry, 'prev') === 'deleted' ? Number.MAX_SAFE_INTEGER : textsOf(entry).filter(Boolean).length;

export const markOfEntry = onceForEach((entry) => fingerprint([textsOf(entry), stageOf(entry)]));

const writtenAt = (entry: unknown) => Date.parse(String(textsOf(entry)[0])) || 0;

const dateAndText = onceForEach((entry) => JSON.stringify(textsOf(entry).slice(0, 2)));

/** The entries of a journal by their date and first text. Twins, written in one go, are told apart by count. */
function byIdentity(journal: unknown, firstKey: number): Map<string, unknown> {
  const entries = new Map<string, unknown>();
  for (const [key, entry] of Object.entries(recordOf(journal))) {
    if (Number(key) < firstKey) continue;
    let identity = dateAndText(entry);
    while (entries.has(identity)) identity += '+';
    entries.set(identity, entry);
  }
  return entries;
}

/** Tells the types where a journal is, so that no screen lists a kit or a plan as one. */
export interface DatedEntries<Place extends string = string> extends Join<Place> {
  holds: 'datedEntries';
}

/**
 * Entries under a running count, each beginning with its date: both sides' stay, numbered anew by date when some
 * arrive. Keys below `firstKey` hold something else, which the slice lists after this.
 */
export function datedEntries<const Place extends string>(place: Place, { firstKey = 0 } = {}): DatedEntries<Place> {
  function join(ours: unknown, theirs: unknown, { oursLeads }: Meeting) {
    const joined = byIdentity(ours, firstKey);
    const ourCount = joined.size;
    for (const [identity, entry] of byIdentity(theirs, firstKey)) {
      const lead = joined.has(identity) ? stageOf(entry) - stageOf(joined.get(identity)) : 1;
      if (lead > 0 || (lead === 0 && !oursLeads)) joined.set(identity, entry);
    }
    const entries = [...joined.values()].map((entry) => ({ entry, time: writtenAt(entry) }));
    if (joined.size > ourCount) entries.sort((one, other) => one.time - other.time);
    const undated = Object.entries(recordOf(ours)).filter(([key]) => Number(key) < firstKey);
    return Object.fromEntries([...undated, ...entries.map(({ entry }, at) => [firstKey + at, entry])]);
  }

  // Two phones may hold the same entries under different keys.
  const essence = ([journal]: unknown[]) =>
    [...byIdentity(journal, firstKey).values()].map((entry) => JSON.stringify([textsOf(entry), stageOf(entry)])).sort();

  const mark = ([journal]: unknown[]) =>
    `${fingerprint([...byIdentity(journal, firstKey).values()].map(markOfEntry).sort().join())}.`;

  return { places: [place], join, essence, mark, holds: 'datedEntries' };
}
