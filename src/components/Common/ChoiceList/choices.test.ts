/*
 * Checks the pure functions behind the choice lists: which keys own entries get, the order texts
 * are read in, which options are barred, and how choices are kept as flags.
 */
import { expect, test } from 'vitest';
import { flagsOf, inTableOrder, isBarred, numbered, textsOf, withOwn } from './choices';

const options = numbered(['walk', 'tea', 'music']);

// The first own key follows the larger of the list's length and its highest numeric key: options 2
// and 3 give 4, while "calm" counts as 0, so a list of one gives 2.
test.each([
  [options, ['4', '5']],
  [[{ key: 'calm', text: 'Calm' }], ['2', '3']],
  [options.slice(1), ['4', '5']],
])('own entries never take the key of an option, nor of each other', (offered, keys) => {
  const all = withOwn(offered, ['tea', 'tea']);
  expect(all.slice(offered.length)).toEqual(keys.map((key) => ({ key, text: 'tea' })));
});

test('what is chosen reads in the order of the table, own entries last', () => {
  // Three options and seven own entries make "tenth" key 10, which sorting keys as strings would
  // put before 3.
  const all = withOwn(options, ['a', 'b', 'c', 'd', 'e', 'f', 'tenth']);
  expect(textsOf(all, inTableOrder(all, ['10', '3', 'gone', '1']))).toEqual(['walk', 'music', 'tenth']);
});

test.each([
  [[], 2, []],
  [['1'], 2, ['none']],
  [['1', '3'], 2, ['2', 'none']],
  [['1', '3'], undefined, ['none']],
  [['none'], undefined, ['1', '2', '3']],
])('beside %j, of at most %s, %j cannot be chosen', (chosen, most, barred) => {
  const all = [...options, { key: 'none', text: 'None of these', alone: true }];
  expect(all.filter((option) => isBarred(option, all, chosen, most)).map(({ key }) => key)).toEqual(barred);
});

test('an option that was taken back stays in the record as false', () => {
  expect(flagsOf(['5'], flagsOf(['2', '5']))).toEqual({ 2: false, 5: true });
});
