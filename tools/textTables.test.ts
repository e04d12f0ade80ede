/*
 * Checks how a locale's tables are built and how keys are found in code, first on small made-up
 * inputs, then on the project's own texts and sources. The made-up cases compare the faults, gaps
 * and keys that come back with exact lists. The others read folders under `src` by relative paths,
 * so they need the project's root as working directory, and a failure lists the keys concerned.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, it } from 'vitest';

import { buildTables, keysNamedIn, keysWithinReach } from './textTables';

const english = [{ name: 'a', texts: { greeting: 'Hello <Some message>', left: '<some number> left', ok: 'OK' } }];

it('fills gaps from English and names them', () => {
  const { missing, faults } = buildTables('kn', [{ name: 'a', texts: { ok: 'ಸರಿ' } }], english, new Set());
  // A key without a translation takes the English text and is not searched for lost placeholders,
  // so `faults` stays empty.
  expect(missing).toEqual(['greeting', 'left']);
  expect(faults).toEqual([]);
});

it.each([
  { fault: 'kn: "left" lost <some number>', files: [{ name: 'a', texts: { left: 'ಉಳಿದಿದೆ' } }] },
  { fault: 'kn: "other" has no English text', files: [{ name: 'a', texts: { other: 'ಬೇರೆ' } }] },
  {
    fault: 'kn: "ok" is in a.json and in b.json',
    files: [
      { name: 'a', texts: { ok: 'ಸರಿ' } },
      { name: 'b', texts: { ok: 'ಸರಿ' } },
    ],
  },
])('reports: $fault', ({ fault, files }) => {
  expect(buildTables('kn', files, english, new Set()).faults).toEqual([fault]);
});

it('finds the keys that code names, and leaves out those it composes', () => {
  const code = `
    LocaleLookup('one') + Translation(
      "two",
    ) + LocaleLookup(\`three_\${n}\`) + Translation(row.key)`;
  // The template is left out because a `$` comes before its closing quote, and `row.key` because
  // it has no quote.
  expect(keysNamedIn(code).sort()).toEqual(['one', 'two']);
});

// A whole known key reaches only itself: "a_b_1" becomes the beginning "a_b_1_", which a_b_10
// lacks. Before `${` the piece stays open and reaches both. "ab" becomes "ab_", so abc_1 is not
// reached.
it.each([
  ['Translation("a_b_1")', 'a_b_1'],
  ['const row={a_b_10:1}', 'a_b_10'],
  ['numberedTexts("a_b_")', 'a_b_1 a_b_10'],
  ['numberedTexts("a_item")', 'a_item2'],
  ['LocaleLookup(`a_b_1${n}`)', 'a_b_1 a_b_10'],
  ['const TEXTS="a";Translation(`${TEXTS}_b_1`)', 'a_b_1 a_b_10 a_item2'],
  ['role="ab";"a b"', ''],
])('%s can ask for: %s', (code, reached) => {
  expect([...keysWithinReach(code, ['a_b_1', 'a_b_10', 'a_item2', 'abc_1'])].join(' ')).toBe(reached);
});

const read = (folder: string, kind: RegExp) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => kind.test(file) && !file.includes('generated'))
    .map((file) => readFileSync(`${folder}/${file}`, 'utf8'));
const keysIn = (locale: string) =>
  read(`src/locales/texts/${locale}`, /\.json$/).flatMap((texts) => Object.keys(JSON.parse(texts)));

// It finds what a removed screen leaves behind, but not one idle number among the keys that a screen composes.
it('keeps no text that the code names neither whole nor by its beginning', () => {
  const keys = keysIn('en-in');
  // Test files are left out, so a key that only a test names counts as unused.
  const reached = keysWithinReach(read('src', /(?<!\.test)\.tsx?$/).join('\n'), keys);
  expect(keys.filter((key) => !reached.has(key))).toEqual([]);
});

it.each(['hi', 'kn'])('has every text in %s, too: nobody should meet English in between', (locale) => {
  const own = new Set(keysIn(locale));
  expect(keysIn('en-in').filter((key) => !own.has(key))).toEqual([]);
});
