/*
 * Holds the films' pictures and their captions together by searching the film sources as text, so
 * nothing is rendered.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import captions from '@/locales/texts/en-in/films.json';

/**
 * Relative to the working directory, so the tests have to be started from the project root.
 */
const FILMS = 'src/assets/images/Films';

test('every caption has its picture, in the order in which the captions tell it', () => {
  // A caption key written in a comment is matched too, and a key that occurs twice makes the
  // comparison fail.
  const drawn = readdirSync(FILMS)
    .filter((file) => file.endsWith('.tsx'))
    .map((file) => readFileSync(`${FILMS}/${file}`, 'utf8').match(/Films_\w+/g) ?? []);
  const keys = Object.keys(captions);
  // Whole files are sorted by the place of their first key, as directory order need not follow the
  // captions. Within a file the keys must already be in order, with no other film's keys between
  // them.
  const inOrder = drawn.sort((one, other) => keys.indexOf(one[0]!) - keys.indexOf(other[0]!));
  expect(inOrder.flat()).toEqual(keys);
});
