/*
 * Tests how the app settles on a language and finds its texts, and how the text tables are read.
 * The first half runs the real locale module against a made-up phone and tiny tables whose texts
 * name their language. That module keeps its state in its own variables, so startApp loads it anew
 * for every start, while `phone` lives on as a device does through a restart. The second half
 * feeds the readers lines written by hand and the output of the build's own buildTables.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';

import { buildTables } from '../../tools/textTables';
import { decodeText, readMainTable, readOlderTable, readPages } from './readTable';

/**
 * Hoisted because vi.mock is moved above the imports, and its factories need this object. "en_US"
 * has no entry among the device defaults, so a test that changes nothing runs in English.
 */
const phone = vi.hoisted(() => ({ stored: new Map<string, string>(), locale: 'en_US', broken: false }));

vi.mock('@/platform/device', () => ({ getDeviceLocale: () => phone.locale }));
vi.mock('@/platform/storage', () => ({
  storage: {
    // Gives null for a key never stored. Being async, it rejects when broken instead of throwing
    // at the call, and SetupAppLocale catches that.
    get: async (key: string) => {
      if (phone.broken) throw new Error('storage is broken');
      return phone.stored.get(key) ?? null;
    },
    set: async (key: string, value: string) => {
      // Fails before the map is touched, so a failed write stores nothing.
      if (phone.broken) throw new Error('storage is broken');
      phone.stored.set(key, value);
    },
  },
}));

/**
 * Every text begins with its language. "differs" stands in both tables and tells which one
 * answered; "shared" is only in the main one and shows Translation falling back to it.
 */
const texts = vi.hoisted(() => (language: string) => {
  const encoded = (text: string) => Buffer.from(`${language} ${text}`).toString('base64');
  const story = `0 components_SelfDiscovery_Levels_SecondLevel_Vignette_data_1\t-\t${encoded('story')}`;
  return {
    main: `\nshared\t-\t${encoded('shared')}\r\ndiffers\t-\t${encoded('main')}`,
    pages: [{ from: 'a', lines: () => story }],
    older: `\ndiffers,-,${encoded('older')}`,
  };
});
// Each language exports its older table under a name of its own, which the mocks have to match.
vi.mock('./generated/en-in', () => ({
  translation: texts('English').main,
  english_csv_data: texts('English').older,
}));
vi.mock('./generated/hi', () => ({ translation: texts('Hindi').main, hindi_csv_data: texts('Hindi').older }));
vi.mock('./generated/kn', () => ({ translation: texts('Kannada').main, kannada_csv_data: texts('Kannada').older }));
vi.mock('./generated/en-in.features', () => ({ pages: texts('English').pages }));
vi.mock('./generated/hi.features', () => ({ pages: texts('Hindi').pages }));

/**
 * The real types of the module, except that both lookups take any string, since keys such as
 * "differs" are not among the app's own.
 */
type Locales = {
  [Name in keyof typeof import('./index')]: Name extends 'LocaleLookup' | 'Translation'
    ? (key: string) => string
    : (typeof import('./index'))[Name];
};

/**
 * One start of the app. The phone must be set up before the call: the module reads the device's
 * locale as it loads and the stored choice right after.
 */
async function startApp(): Promise<Locales> {
  vi.resetModules();
  const locales = (await import('./index')) as unknown as Locales;
  // Passes no handler for failure, so if the setup failed this promise would never settle.
  await new Promise<void>((ready) => locales.SetupAppLocale(ready));
  return locales;
}

beforeEach(() => {
  phone.stored.clear();
  phone.locale = 'en_US';
  phone.broken = false;
});

describe('the language of a run', () => {
  // The last two rows part the code from the texts. "ta" has a main table, but it is the English
  // one; "fr" has none, so LocaleLookup gives its "Fail: " mark while the older texts fall back to
  // English.
  it.each([
    { stored: undefined, device: 'en_US', code: 'en-in', main: 'English main', older: 'English older' },
    { stored: undefined, device: 'hi_IN', code: 'hi', main: 'Hindi main', older: 'Hindi older' },
    { stored: 'kn', device: 'hi_IN', code: 'kn', main: 'Kannada main', older: 'Kannada older' },
    { stored: 'ta', device: 'kn_IN', code: 'ta', main: 'English main', older: 'English older' },
    { stored: 'fr', device: 'en_IN', code: 'fr', main: 'Fail: differs', older: 'English older' },
  ])('is $code when $stored is stored on a phone set to $device', async ({ stored, device, code, main, older }) => {
    if (stored) phone.stored.set('APP_LANG_KEY', stored);
    phone.locale = device;
    const app = await startApp();
    expect(app.GetCurrentLocale()).toBe(code);
    expect(app.LocaleLookup('differs')).toBe(main);
    expect(app.Translation('differs')).toBe(older);
    // The expected value comes from the row's older text: where that is English, dates must be
    // English too, whatever the code says.
    expect(app.languageShown()).toBe(older.startsWith('English') ? 'en-in' : code);
  });

  // The page holds the story under the key ending in data_1, yet it is asked for as route_376.
  // Before the features are loaded, neither table knows the key and Translation gives an empty
  // string.
  it("has the features' texts for both lookups once they are loaded, and every route's story with them", async () => {
    phone.stored.set('APP_LANG_KEY', 'hi');
    const app = await startApp();
    const story = 'components_SelfDiscovery_Levels_SecondLevel_Vignette_route_376';
    expect(app.Translation(story)).toBe('');
    await app.loadFeatureTexts();
    expect([app.LocaleLookup(story), app.Translation(story)]).toEqual(['Hindi story', 'Hindi story']);
  });

  it('is that of the phone when the choice cannot be read', async () => {
    phone.locale = 'kn_IN';
    phone.broken = true;
    const app = await startApp();
    expect(app.LocaleLookup('shared')).toBe('Kannada shared');
    expect(app.Translation('shared')).toBe('Kannada shared');
  });

  // Choosing the language already in use ends early: nothing is written and no restart is asked
  // for.
  it('shows the old texts until the restart that follows a new choice', async () => {
    const app = await startApp();
    const restart = vi.fn();
    await app.SaveNewLocale('en-in', restart);
    expect(restart).not.toHaveBeenCalled();
    expect(phone.stored.size).toBe(0);

    await app.SaveNewLocale('kn', restart);
    expect(restart).toHaveBeenCalledOnce();
    // The code changes at once, but the tables in memory do not. The second startApp is the
    // restart, and finds "kn" still stored on the phone.
    expect(app.GetCurrentLocale()).toBe('kn');
    expect(app.LocaleLookup('shared')).toBe('English shared');
    expect((await startApp()).LocaleLookup('shared')).toBe('Kannada shared');
  });

  // Depends on the old language being put back after the failure. Otherwise the second call would
  // find "kn" already current and return without saving.
  it('can be chosen again after a failed write', async () => {
    const app = await startApp();
    const restart = vi.fn();
    phone.broken = true;
    await expect(app.SaveNewLocale('kn', restart)).rejects.toThrow();
    expect(restart).not.toHaveBeenCalled();
    phone.broken = false;
    await app.SaveNewLocale('kn', restart);
    expect(restart).toHaveBeenCalledOnce();
  });
});

describe('table formats', () => {
  const encoded = (text: string) => Buffer.from(text).toString('base64');

  // A line counts only with exactly three fields, so the ones with two and four are dropped. Keys
  // and texts are trimmed, and of two lines with one key the last wins.
  it('reads main tables line by line', () => {
    const table = readMainTable(
      [
        `\ntwice\ten-in\t${encoded('first')}`,
        ` padded \ten-in\t ${encoded('trimmed')} `,
        `short\t${encoded('two fields')}`,
        `long\ten-in\t${encoded('four')}\tfields`,
        `twice\ten-in\t${encoded('last')}`,
      ].join('\r\n'),
    );
    expect(['twice', 'padded', 'short', 'long'].map((key) => table.get(key))).toEqual([
      'last',
      'trimmed',
      undefined,
      undefined,
    ]);
  });

  // Unlike the main tables, a fourth field does no harm here and the spaces around a key belong to
  // it.
  it('reads older tables line by line, taking the first three fields as they are', () => {
    const table = readOlderTable(`\nkey,EN,${encoded('text')},more\nshort,EN\n spaced ,EN,${encoded('kept')}`);
    expect(['key', ' spaced ', 'short'].map((key) => table.get(key))).toEqual(['text', 'kept', undefined]);
  });

  // Lengths of one, two and three bytes cover each base64 ending: two padding signs, one, and
  // none. The longer texts need several bytes per character.
  it.each(['', 'a', 'ab', 'abc', 'ನೀವು ಒಬ್ಬರೇ ಅಲ್ಲ', 'आप अकेले नहीं हैं', 'A heart 💛, "quoted"\n100 %'])('decodes %j', (text) =>
    expect(decodeText(encoded(text))).toBe(text),
  );

  // The tab, comma and line break inside the first text would split fields or lines if they
  // reached the table unencoded.
  it('reads back what the build writes', () => {
    const english = [{ name: 'a', texts: { one: 'One, two\tthree\r\n', two: { main: 'Main', older: 'Older' } } }];
    const { start } = buildTables('en-in', english, english, new Set(['one', 'two']));
    // Takes the quoted strings out of the generated source in their order, main before older, and
    // lets JSON.parse undo the escapes.
    const [main, older] = [...start.matchAll(/= (".*");/g)].map((match) => JSON.parse(match[1]!) as string);
    expect(readMainTable(main!).get('one')).toBe('One, two\tthree\r\n');
    expect(readMainTable(main!).get('two')).toBe('Main');
    expect(readOlderTable(older!).get('two')).toBe('Older');
  });

  it('finds every text of the features, and reads only the page on which it stands', () => {
    // Gives b_0, B1, a_12, b_3 and so on, mixing capitals, small letters and underscores so that a
    // wrong sort order would send a lookup to the wrong page.
    const keys = Array.from({ length: 200 }, (_, at) => `${['b_', 'B', 'a_1'][at % 3]}${at}`);
    const english = [{ name: 'a', texts: Object.fromEntries(keys.map((key) => [key, `Text of ${key}`])) }];
    const { features } = buildTables('en-in', english, english, new Set());
    const pages = [...features.matchAll(/from: '(\w+)', lines: \(\) => (".*")/g)].map(([, from, lines]) => ({
      from: from!,
      lines: vi.fn(() => JSON.parse(lines!) as string),
    }));
    const table = readPages(pages);
    table.get('B1');
    table.get('B10');
    // Both keys stand on the first of five pages. One call for two lookups shows that a page is
    // kept once read and that the others stay unread.
    expect(pages.map(({ lines }) => lines.mock.calls.length)).toEqual([1, 0, 0, 0, 0]);
    expect(keys.filter((key) => table.get(key) !== `Text of ${key}`)).toEqual([]);
    // These keys would fall before the first key, between two others and after the last.
    expect(['A', 'a_2', 'z'].map((key) => table.get(key))).toEqual([undefined, undefined, undefined]);
  });
});
