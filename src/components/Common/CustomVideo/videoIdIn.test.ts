/*
 * Checks how an id is picked from a setting: entries stand in the order English, Kannada, Hindi,
 * and a locale without an entry, such as "ta", gets the first.
 */
import { expect, test } from 'vitest';
import { videoIdIn } from './videoIdIn';

test.each([
  ['', 'en-in', undefined],
  ['SMILE=english,kannada,hindi-id', 'kn', 'kannada'],
  ['SMILE=english, kannada, hindi-id', 'hi', 'hindi-id'],
  ['SMILE=english,kannada,hindi-id', 'ta', 'english'],
  ['SMILE=english,kannada', 'hi', 'english'],
  ['SMILE=,kannada', 'en-in', undefined],
  ['SMILE_TOO=another, SMILE=english', 'en-in', 'english'],
  ['SMILE="><script>', 'en-in', undefined],
])('the setting "%s" gives, in %s, the id %s', (setting, locale, id) => {
  expect(videoIdIn(setting, 'SMILE', locale)).toBe(id);
});
