/*
 * Checks that worry time survives being kept as text and that its date rules hold, with fixed
 * dates passed in wherever the result depends on today.
 */
import { expect, test } from 'vitest';
import { readDay } from '@/components/Common/Journal/entries';
import { dayText, earliestEnd, isComplete, readTime, timeText } from './worryTime';

test('days and times are read back as they were kept, and a placeholder is neither', () => {
  const moment = new Date(2027, 2, 5, 6, 7);
  // The text of a day carries no clock time, so 06:07 is gone and the day comes back at midnight.
  expect(readDay(dayText(moment))).toEqual(new Date(2027, 2, 5));
  expect(timeText(moment)).toMatch(/^06:07:00 GMT[+-]\d{4}$/);
  // The time is read back onto today's date, so just the hours and minutes can be compared.
  expect(readTime(timeText(moment))?.toTimeString()).toMatch(/^06:07/);
  expect([readDay(''), readTime('Choose a time')]).toEqual([undefined, undefined]);
});

// The clock stands at 23:30 on 26 December 2026. A start on the 30th that was just picked adds
// three days and gives 2 January; otherwise the start day itself will do. No start, or one on the
// 1st, falls back to the 26th.
test.each([
  ['', false, 'Sat Dec 26 2026'],
  ['Wed Dec 30 2026', true, 'Sat Jan 02 2027'],
  ['Wed Dec 30 2026', false, 'Wed Dec 30 2026'],
  ['Tue Dec 01 2026', false, 'Sat Dec 26 2026'],
])('from "%s" (just picked: %s) worry time ends on %s at the earliest', (start, isJustPicked, end) => {
  expect(dayText(earliestEnd(start, isJustPicked, new Date(2026, 11, 26, 23, 30)))).toBe(end);
});

// An end on the start day is enough, and one a day earlier isn't. The time stays empty in every
// row, which shows that it has no say here.
test.each([
  ['Wed Dec 30 2026', 'Fri Jan 01 2027', '15 min', true],
  ['Wed Dec 30 2026', 'Wed Dec 30 2026', '15 min', true],
  ['Wed Dec 30 2026', 'Tue Dec 29 2026', '15 min', false],
  ['', 'Fri Jan 01 2027', '15 min', false],
  ['Wed Dec 30 2026', 'Fri Jan 01 2027', '', false],
])('"%s" to "%s" for "%s" can be kept: %s', (startDate, endDate, duration, fits) => {
  expect(isComplete({ startDate, endDate, duration, time: '' })).toBe(fits);
});
