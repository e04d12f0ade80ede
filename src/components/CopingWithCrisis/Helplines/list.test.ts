/*
 * Tests how a helpline reply is read, from raw data to what is shown. `usableList` must turn down
 * a reply without a callable number, and `citiesOf` must give each named city once, in the right
 * language. The small builders make rows that single tests then break.
 */
import { expect, test, vi } from 'vitest';
import ours from '../../../../content/helplines.json';
import { citiesOf, usableList } from './list';

// Vitest lifts this above the imports, so the language is fixed before the list module can ask for
// it.
vi.mock('@/locales/index', () => ({ GetCurrentLocale: () => 'kn' }));

/**
 * The numbers are `unknown` so that a test can pass `null` among them.
 */
const service = (...phoneNumber: unknown[]) => ({
  hospitalName: 'Line',
  timings: '',
  timingsExtraInfo: '',
  phoneNumber,
});
const entry = (lang: string, city: string, numberList: unknown[] = [service('14416')]) => ({ lang, city, numberList });

test.each<[string, unknown]>([
  ['an error', { error: 'Down' }],
  ['nothing', null],
  ['no cities', []],
  ['cities without groups', [entry('kn', 'A')]],
  ['no number at all', [[entry('kn', 'A', [service(), service('', 'soon')])]]],
])('a reply with %s is no list', (_, reply) => expect(usableList(reply)).toBeUndefined());

test('a broken row takes no other away, and a missing text not its number', () => {
  const list = [
    null,
    [null, entry('kn', 'A', [{ ...service('15100'), timings: null }, 'broken', service('1291', null)])],
    [{ ...entry('kn', 'B'), city: null }],
    [{ ...entry('kn', 'C'), numberList: null }],
    [{ ...entry('kn', 'D'), city: undefined }],
  ];
  // C is gone because it has no numbers. B and D both lose their names, yet both stay: nameless
  // cities are not taken for duplicates of each other.
  const shown = [entry('kn', 'A', [service('15100'), service('1291')]), entry('kn', ''), entry('kn', '')];
  expect(citiesOf(usableList(list))).toEqual(shown);
  expect(citiesOf(list)).toEqual(shown);
});

test('the list of the local backend is one, with the same numbers in each language', () => {
  for (const versions of usableList(ours)!) {
    expect(versions.map(({ lang }) => lang)).toEqual(['en-in', 'hi', 'kn']);
    // `join` makes one text of all numbers in a language, so a set of size 1 means the same
    // numbers in the same order.
    const numbers = versions.map(({ numberList }) => numberList.map(({ phoneNumber }) => phoneNumber).join());
    expect(new Set(numbers).size).toBe(1);
  }
});

test('a city shows once, in English where the reader’s language has no numbers, whatever else is stored', () => {
  const first = entry('kn', 'ಮೈಸೂರು');
  // Goa has a row in the reader's language but no number in it, so English steps in. The later
  // group repeats a city and is dropped.
  const cities = citiesOf([
    [entry('en-in', 'Mysuru'), first, entry('kn', 'Second')],
    'broken',
    [entry('hi', 'पुणे'), entry('en-in', 'Pune')],
    [entry('kn', 'ಮೈಸೂರು')],
    [entry('kn', 'ಗೋವಾ', []), entry('en-in', 'Goa')],
    [],
  ]);
  expect(cities.map(({ city }) => city)).toEqual(['ಮೈಸೂರು', 'Pune', 'Goa']);
  expect(cities[0]).toEqual(first);
});
