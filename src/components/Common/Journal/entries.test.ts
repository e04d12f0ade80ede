import { expect, test } from 'vitest';
import { dateText, dayOf, entriesOf, newEntry, type Journal } from './entries';

const wrote = (daysAgo: number, ...texts: string[]) => ({
  answer: [dateText(new Date(now - daysAgo * 86_400_000)), ...texts],
});
const now = Date.parse('2027-03-05T10:00:00Z');

test('a moment is kept as the phone tells it, and shown as its day', () => {
  const moment = new Date(2027, 2, 5, 9, 7, 3);
  expect(dateText(moment)).toMatch(/^Fri Mar 05 2027 09:07:03 GMT[+-]\d{4}$/);
  expect(dayOf(dateText(moment), 'en-in')).toBe('Fri Mar 05 2027');
  expect(dayOf(dateText(moment), 'hi')).toBe('शुक्र, 5 मार्च 2027');
});

test('a new entry takes the next number, after the letters between the notes too', () => {
  const journal: Journal = { 0: wrote(2, 'note'), 1: wrote(1, 'letter') };
  expect(Object.entries(newEntry(journal, ['a', 'b']))).toEqual([
    ['2', { answer: [expect.any(String), 'a', 'b'], prev: null, next: null }],
  ]);
});

test('entries are listed by their number, beyond nine as well', () => {
  const journal = Object.fromEntries(Array.from({ length: 11 }, (_, at) => [at, wrote(20 - at, `note ${at}`)]));
  const texts = (order: 'latest' | 'oldest') => entriesOf(journal, order, '', now).map((entry) => entry.texts[0]);
  expect(texts('oldest').slice(0, 3)).toEqual(['note 0', 'note 1', 'note 2']);
  expect(texts('latest').slice(0, 3)).toEqual(['note 10', 'note 9', 'note 8']);
});

test('a period leaves out what is older, and what is no period leaves out nothing', () => {
  const journal: Journal = { 0: wrote(100, 'spring'), 1: wrote(40, 'month'), 2: wrote(10, 'week'), 3: wrote(1, 'now') };
  const shown = (period: string) => entriesOf(journal, 'oldest', period, now).map(({ texts: [text] }) => text);
  expect(shown('threeMonths')).toEqual(['month', 'week', 'now']);
  expect(shown('fourWeeks')).toEqual(['week', 'now']);
  expect(shown('sevenDays')).toEqual(['now']);
  expect(shown('showAll')).toHaveLength(4);
  expect(shown('latest')).toHaveLength(4);
});
