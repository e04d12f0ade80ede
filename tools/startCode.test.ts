import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';

import { startCode } from './startCode';
import { keysWithinReach } from './textTables';

/** What a person meets on the way to the home page, and on it. Every other folder is a feature's. */
const OF_THE_START = [
  /^src\/components\/(AppMotivation|AppNavigator|Common|DrawerContent|FRE|Home|Login|Menu|UserProfile)\//,
  /^src\/components\/\w+\/(scenes\w*|barrierRows)\.ts$/,
  /^src\/assets\/images\/(DrawerContent|FRE|Home|icons|kit|Logo|SelectLanguage|UserProfile)\//,
  /^src\/assets\/images\/(BreakingBarriers\/BBFeedback|LittleActs\/LittleActsGhost)\.tsx$/,
];

const TEXTS = 'src/locales/texts/en-in';
const SHARED = /^(backend|common|components|frame|home|labels|lastPage|navigation|shell)\.json$/;
/** A bar's title, a stored label or a scene's sample may stand among a feature's texts. */
const A_FEW = 20;

const start = startCode();

test('the start imports no code or picture of a feature: a row in its scenes.ts loads that with import()', async () => {
  const own = (await start).files.filter((file) => /^src\/(components|assets)\//.test(file));
  expect(own).toContain('src/components/Home/Home.tsx');
  expect(own.filter((file) => !OF_THE_START.some((place) => place.test(file)))).toEqual([]);
});

test("the start names no beginning of keys, such as 'components_Feature_', that brings a feature's texts", async () => {
  const keysIn = (file: string) => Object.keys(JSON.parse(readFileSync(`${TEXTS}/${file}`, 'utf8')));
  const files = readdirSync(TEXTS);
  const reached = keysWithinReach((await start).code, files.flatMap(keysIn));
  const brought = files
    .filter((file) => !SHARED.test(file))
    .map((file) => keysIn(file).filter((key) => reached.has(key)));
  expect(brought.filter((keys) => keys.length > A_FEW)).toEqual([]);
});
