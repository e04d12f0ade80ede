/*
 * Checks the journal's functions on small journals made by hand: how a date is written and shown,
 * which key an entry gets or is found under, and what a deletion or a period leaves in the list.
 * `wrote` dates its entries back from the fixed `now`, so the ages stay the same whenever the
 * tests run.
 */
import { expect, test } from 'vitest';
import { asDeleted, asStored, dateText, dayOf, entriesOf, isWithin, keyNow, newEntries, type Journal } from './entries';

const wrote = (daysAgo: number, ...texts: string[]) => ({
  answer: [dateText(new Date(now - daysAgo * 86_400_000)), ...texts],
});
const now = Date.parse('2027-03-05T10:00:00Z');

test('a moment is kept as the phone tells it, and shown as its day', () => {
  const moment = new Date(2027, 2, 5, 9, 7, 3);
  expect(dateText(moment)).toMatch(/^Fri Mar 05 2027 09:07:03 GMT[+-]\d{4}$/);
  expect(dayOf(dateText(moment), 'en-in')).toBe('Fri Mar 05 2027');
  expect(dayOf(dateText(moment), 'hi')).toBe('शुक्र, 5 मार्च 2027');
  // Written at night, and read where it was still the day before.
  for (const zone of ['+1400', '-1100']) {
    // Only the written day counts: the offset is never used to convert it.
    expect(dayOf(`Fri Mar 05 2027 12:00:00 GMT${zone}`, 'hi')).toBe('शुक्र, 5 मार्च 2027');
  }
});

test('a day stays the same for whoever travels with the app open', () => {
  const home = process.env['TZ'];
  // The first zone makes the format for 'kn' and the other two reuse it, so this also covers a
  // format that outlasts the move.
  const shown = ['America/Los_Angeles', 'Asia/Kolkata', 'Pacific/Kiritimati'].map((zone) => {
    process.env['TZ'] = zone;
    return dayOf('Fri Mar 05 2027 12:00:00 GMT+0530', 'kn');
  });
  // Assigning undefined would leave the text 'undefined' in the environment.
  if (home === undefined) delete process.env['TZ'];
  else process.env['TZ'] = home;
  expect(new Set(shown).size).toBe(1);
});

test('new entries take the next numbers, and never that of a deleted one or one behind a gap', () => {
  const journal: Journal = { 0: wrote(2, 'note'), 1: { ...wrote(1, 'thought'), prev: 'deleted' } };
  expect(asStored(newEntries(journal, [['a', 'b'], ['c']], 'today'))).toEqual({
    2: { answer: ['today', 'a', 'b'], prev: null, next: null },
    3: { answer: ['today', 'c'], prev: null, next: null },
  });
  // Key 0 is free here, yet the next key is the highest plus one: 1 + 1 = 2.
  expect(newEntries({ 1: wrote(1, 'alone') }, [['a']], 'today')[0]?.key).toBe('2');
});

test('entries are listed by their number, beyond nine as well', () => {
  // Eleven entries reach key 10, which would stand before 2 if keys were compared as text.
  const journal = Object.fromEntries(Array.from({ length: 11 }, (_, at) => [at, wrote(20 - at, `note ${at}`)]));
  expect(
    entriesOf(journal)
      .map(({ texts }) => texts[0])
      .slice(-3),
  ).toEqual(['note 8', 'note 9', 'note 10']);
});

test('a deleted entry keeps its texts and is not listed', () => {
  const journal: Journal = { 0: wrote(2, 'I never win', 'max'), 1: wrote(1, 'I must') };
  const after = { ...journal, ...asDeleted(entriesOf(journal)[0]!) };
  expect(after[0]).toEqual({ ...journal[0], prev: 'deleted', next: null });
  expect(entriesOf(after).map(({ key }) => key)).toEqual(['1']);
});

test('an open entry is found again in a journal that was numbered anew, and takes no other one’s place', () => {
  const [rent, exam] = [wrote(1, 'The rent'), wrote(2, 'The exam')];
  // Both entries have the same date and text, so only the key tells them apart.
  const opened = entriesOf({ 0: rent, 1: rent })[1]!;
  expect(keyNow({ 0: rent, 1: rent }, opened)).toBe('1');
  // Key 1 now holds the exam, so the rent is found by its date and text under 2.
  expect(keyNow({ 0: exam, 1: exam, 2: rent }, opened)).toBe('2');
  // The rent is gone: it gets the free key 2 and overwrites neither exam.
  expect(keyNow({ 0: exam, 1: exam }, opened)).toBe('2');
});

test('a period leaves out what is older, but no entry whose date can’t be read', () => {
  const entries = entriesOf({
    0: wrote(100, 'spring'),
    1: wrote(40, 'month'),
    2: wrote(10, 'week'),
    3: { answer: ['some day', 'undated'] },
  });
  // The periods reach back 92, 28 and 7 days, so 40 days fits only the first and 10 days the first
  // two. The unreadable date gives NaN, which is never greater than a limit, so that entry stays.
  const shown = (period: string) => entries.filter((one) => isWithin(period, one, now)).map(({ texts }) => texts[0]);
  expect(shown('threeMonths')).toEqual(['month', 'week', 'undated']);
  expect(shown('fourWeeks')).toEqual(['week', 'undated']);
  expect(shown('sevenDays')).toEqual(['undated']);
  expect(shown('showAll')).toHaveLength(4);
});
