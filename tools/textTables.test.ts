import { expect, it } from 'vitest';

import { buildTables, keysNamedIn } from './textTables';

const english = [{ name: 'a', texts: { greeting: 'Hello <Some message>', left: '<some number> left', ok: 'OK' } }];

it('fills gaps from English and names them', () => {
  const { missing, faults } = buildTables('kn', [{ name: 'a', texts: { ok: 'ಸರಿ' } }], english);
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
  expect(buildTables('kn', files, english).faults).toEqual([fault]);
});

it('finds the keys that code names, and leaves out those it composes', () => {
  const code = `
    LocaleLookup('one') + Translation(
      "two",
    ) + LocaleLookup(LocaleKeys.three) + LocaleKeys['four'] + LocaleLookup(\`five_\${n}\`) + Translation(row.key)`;
  expect(keysNamedIn(code).sort()).toEqual(['four', 'one', 'three', 'two']);
});
