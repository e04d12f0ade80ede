import type { SelfHelpResponse } from '@/state/selfHelp';

/** What a level keeps under a running count: notes, letters, scripts, each with its date in front. */
export type Journal = Readonly<Record<string, SelfHelpResponse>>;

export interface Entry {
  key: string;
  date: string;
  /** What follows the date. */
  texts: readonly string[];
}

/** A moment as the tree keeps it in every language: "Fri Mar 05 2027 21:15:03 GMT+0530". */
export const dateText = (moment = new Date()): string => moment.toString().replace(/ \(.*\)$/, '');

const MONTHS = 'Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'.split(' ');

/** Read by hand: engines need not understand a day without a time. */
export const readDay = (text: string): Date | undefined => {
  const [, month = '', day, year] = /^\w{3} (\w{3}) (\d\d) (\d{4})\b/.exec(text) ?? [];
  return MONTHS.includes(month) ? new Date(Number(year), MONTHS.indexOf(month), Number(day)) : undefined;
};

const day = { weekday: 'short', day: 'numeric', month: 'short', year: 'numeric', timeZone: 'UTC' } as const;

/** Phones take milliseconds to set up a format, and a list asks for one in every row. It outlasts a change of time zone. */
const formats: Record<string, Intl.DateTimeFormat> = {};

/**
 * The day of a date text: "Fri Mar 05 2027", or as it is written in the person's language. It is the day on which the
 * writer wrote, wherever the phone is by now.
 */
export const dayOf = (date: string, locale: string): string => {
  const written = readDay(date);
  if (locale === 'en-in' || !written) return date.split(' ').slice(0, 4).join(' ');
  formats[locale] ??= new Intl.DateTimeFormat(locale, day);
  return formats[locale].format(Date.UTC(written.getFullYear(), written.getMonth(), written.getDate()));
};

/** A deleted entry keeps its key, so that no later one takes it and no older backup brings it back. */
const DELETED = 'deleted';

const stored = ({ key, date, texts }: Entry, prev: string | null = null): Journal => ({
  [key]: { answer: [date, ...texts], prev, next: null },
});

const allOf = (journal: Journal): Entry[] =>
  Object.entries(journal)
    .sort(([one], [other]) => Number(one) - Number(other))
    .flatMap(([key, { answer }]) => {
      const [date, ...texts] = Array.isArray(answer) ? answer : [];
      return date === undefined ? [] : [{ key, date, texts }];
    });

/** The entries in the order of saving, without those that were deleted. */
export const entriesOf = (journal: Journal): Entry[] =>
  allOf(journal).filter(({ key }) => journal[key]?.prev !== DELETED);

const nextKey = (journal: Journal): number =>
  Object.keys(journal).reduce((next, key) => Math.max(next, Number(key) + 1 || 0), 0);

/** New entries under the next keys. */
export const newEntries = (journal: Journal, written: readonly (readonly string[])[], date: string): Entry[] => {
  const first = nextKey(journal);
  return written.map((texts, at) => ({ key: String(first + at), date, texts }));
};

/**
 * Where an entry stands now. The backup of another phone may arrive while it is open and number the journal anew;
 * an entry is then known by its date and first text, and one that is gone gets a free key.
 */
export const keyNow = (journal: Journal, { key, date, texts }: Entry): string => {
  const alike = allOf(journal).filter((entry) => entry.date === date && entry.texts[0] === texts[0]);
  return (alike.find((entry) => entry.key === key) ?? alike[0])?.key ?? String(nextKey(journal));
};

/** Entries as the tree keeps them, ready to be laid over the journal. */
export const asStored = (entries: readonly Entry[]): Journal =>
  Object.assign({}, ...entries.map((entry) => stored(entry)));

export const asDeleted = (entry: Entry): Journal => stored(entry, DELETED);

export type Order = 'latest' | 'oldest';

const DAY = 86_400_000;
const daysBack: Readonly<Record<string, number>> = { sevenDays: 7, fourWeeks: 28, threeMonths: 92 };

/** What is no period leaves out nothing, and neither is an entry left out for a date that can't be read. */
export const isWithin = (period: string, { date }: Entry, now = Date.now()): boolean => {
  const days = daysBack[period];
  return !days || !(now - Date.parse(date) > days * DAY);
};
