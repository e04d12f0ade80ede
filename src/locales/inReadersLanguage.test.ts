/*
 * Checks which version a reader of Kannada gets, for both names of the language field.
 */
import { expect, it, vi } from 'vitest';

import { inReadersLanguage } from './inReadersLanguage';

vi.mock('./index', () => ({ GetCurrentLocale: () => 'kn' }));

it.each([
  [['hi', 'en-in', 'kn', 'kn'], 2],
  [['hi', 'en-in'], 1],
  [['hi', 'ta'], 0],
  [[], undefined],
])('of %j a reader of Kannada gets the one at %s', (locales, place) => {
  // `at` keeps each version's place, which shows that the first of two equals wins.
  expect(inReadersLanguage(locales.map((lang, at) => ({ lang, at })))?.at).toBe(place);
  expect(inReadersLanguage(locales.map((language, at) => ({ language, at })))?.at).toBe(place);
});
