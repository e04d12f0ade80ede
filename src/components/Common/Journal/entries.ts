import type { SelfHelpResponse } from '@/state/selfHelp';

/** What a level keeps under a running count: notes, letters, scripts, each with its date in front. */
export type Journal = Readonly<Record<string, SelfHelpResponse>>;

export interface Entry {
  key: string;
  date: string;
  texts: readonly string[];
}

/** A moment as the tree keeps it in every language: "Fri Mar 05 2027 21:15:03 GMT+0530". */
export const dateText = (moment = new Date()): string => moment.toString().replace(/ \(.*\)$/, '');

const day = { weekday: 'short', day: 'numeric', month: 'short', year: 'numeric' } as const;

/** The day of a date text: "Fri Mar 05 2027", or as it is written in the person's language. */
export const dayOf = (date: string, locale: string): string => {
  const isInWords = locale === 'en-in' || Number.isNaN(Date.parse(date));
  return isInWords ? date.split(' ').slice(0, 4).join(' ') : new Date(date).toLocaleDateString(locale, day);
};

/** The new entry under the next key, ready to be laid over the journal. */
export const newEntry = (journal: Journal, texts: readonly string[]): Journal => ({
  [Object.keys(journal).length]: { answer: [dateText(), ...texts], prev: null, next: null },
});

export type Order = 'latest' | 'oldest';

const DAY = 86_400_000;
const daysBack: Readonly<Record<string, number>> = { sevenDays: 7, fourWeeks: 28, threeMonths: 92 };

const isWithin = (period: string, date: string, now: number): boolean => {
  const days = daysBack[period];
  const written = Date.parse(date);
  return !days || Number.isNaN(written) || now - written <= days * DAY;
};

/** The entries in the order of saving or the other way round; a period leaves out what is older. */
export const entriesOf = (journal: Journal, order: Order = 'oldest', period = '', now = Date.now()): Entry[] => {
  const entries = Object.entries(journal)
    .sort(([one], [other]) => Number(one) - Number(other))
    .flatMap(([key, { answer }]): Entry[] => {
      const [date, ...texts] = Array.isArray(answer) ? answer : [];
      return date !== undefined && isWithin(period, date, now) ? [{ key, date, texts }] : [];
    });
  return order === 'latest' ? entries.reverse() : entries;
};
