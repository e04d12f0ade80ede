/** A text, or one for each lookup where the two must differ. */
type Text = string | { main: string; older: string };

export interface TextFile {
  name: string;
  texts: Record<string, Text>;
}

interface Tables {
  /** The module that every start reads. */
  start: string;
  /** The module with all other texts, which is not touched before a feature is opened. */
  features: string;
  count: number;
  /** Keys that have no text in this language and got the English one. */
  missing: string[];
  faults: string[];
}

const OLDER_TABLES: Record<string, { name: string; mark: string }> = {
  'en-in': { name: 'english_csv_data', mark: 'EN' },
  hi: { name: 'hindi_csv_data', mark: 'HI' },
  kn: { name: 'kannada_csv_data', mark: 'KN' },
};

/** Ready-made choices that the tree keeps by their words, whatever the language was. */
const CHOICES = new RegExp(
  `^(${[
    'component_key_(MASTERY_ORIENTED|PLEASURABLE|MEANINGFUL)',
    'components_BehaviouralActivation_BALevel3_BAUnit6_BAUnit6_[345]',
    'components_BreakingBarriers_BarrierFour_MultiRoute_PositiveRoute_data_[3579]',
    'components_CalmingSoothing_CSLevel2_CSUnit2_dataGrounding_\\d+',
    'components_CalmingSoothing_CSLevel3_CSUnit3_dataSelfSoothing_\\d+',
    'components_ManagingAnger_MALevel1_MALevel1Data_2[0-7]',
    'components_SelfCriticality_SelfCriticalityData_([89]|1[0-6])',
  ].join('|')})$`,
);

/** The app reads a page when it is first asked for a text on it. */
const LINES_ON_A_PAGE = 40;

/** The two tables of a locale, as modules of the app. Every key of the English files gets a text. */
export function buildTables(
  locale: string,
  files: TextFile[],
  englishFiles: TextFile[],
  startKeys: ReadonlySet<string>,
): Tables {
  const faults: string[] = [];
  const own = collect(locale, files, faults);
  const english = collect('en-in', englishFiles, []);
  for (const key of own.keys()) {
    if (!english.has(key)) faults.push(`${locale}: "${key}" has no English text`);
  }

  const missing: string[] = [];
  const main: string[] = [];
  const later = new Map<string, string>();
  const older: string[] = [];
  const table = OLDER_TABLES[locale];
  for (const [key, englishText] of english) {
    const text = own.get(key);
    if (text === undefined) missing.push(key);
    else faults.push(...lostPlaceholders(englishText, text).map((lost) => `${locale}: "${key}" lost ${lost}`));
    const { main: mainText, older: olderText } = bothTexts(text ?? englishText);
    const line = `${key}\t${locale}\t${encode(mainText)}`;
    if (startKeys.has(key)) main.push(line);
    else later.set(key, line);
    // What both lookups share stands in the main table alone: it halves what a phone has to carry.
    if (olderText !== mainText) older.push(`${key},${table?.mark},${encode(olderText)}`);
  }

  const module = [`export const translation: string = ${JSON.stringify(`\n${main.join('\r\n')}`)};`];
  if (table) module.push(`export const ${table.name}: string = ${JSON.stringify(`\n${older.join('\n')}`)};`);
  return { start: `${module.join('\n')}\n`, features: inPages(later), count: english.size, missing, faults };
}

/** The wordings of each choice in every language, as a module of the app. */
export function choicesModule(locales: Iterable<readonly TextFile[]>): string {
  const wordings = new Map<string, Set<string>>();
  for (const { texts } of [...locales].flat()) {
    for (const [key, text] of Object.entries(texts)) {
      if (!CHOICES.test(key)) continue;
      const { main, older } = bothTexts(text);
      wordings.set(key, new Set([...(wordings.get(key) ?? []), main, older]));
    }
  }
  const rows = [...wordings.values()].map((words) => `  ${JSON.stringify([...words])},\n`);
  return `export const choices: readonly (readonly string[])[] = [\n${rows.join('')}];\n`;
}

/** Keys begin with the name of their feature, so in their order a screen's texts share a page or two. */
function inPages(lines: Map<string, string>): string {
  const keys = [...lines.keys()].sort();
  const pages: string[] = [];
  for (let at = 0; at < keys.length; at += LINES_ON_A_PAGE) {
    const page = keys.slice(at, at + LINES_ON_A_PAGE).map((key, place, { [place - 1]: before = '' }) => {
      const shared = [...key].findIndex((letter, index) => letter !== before[index]);
      return `${shared} ${lines.get(key)!.slice(shared)}`;
    });
    pages.push(`  { from: '${keys[at]}', lines: () => ${JSON.stringify(page.join('\r\n'))} },\n`);
  }
  return `export const pages: { from: string; lines: () => string }[] = [\n${pages.join('')}];\n`;
}

/**
 * The keys that some code could ask for: those that it names, and all that begin with a piece from which it could
 * compose one. Too many cost a little time; one too few would be a text that does not show.
 */
export function keysWithinReach(code: string, keys: readonly string[]): Set<string> {
  const known = new Set(keys);
  const named = new Set(code.match(/\w+/g));
  const pieces = [...code.matchAll(/['"`](\w+)(?=(\$\{)|['"`])/g)].map(([, piece = '', goesOn]) =>
    goesOn || (piece.includes('_') && !known.has(piece)) ? piece : `${piece}_`,
  );
  const beginnings = [...new Set(pieces)];
  return new Set(keys.filter((key) => named.has(key) || beginnings.some((piece) => key.startsWith(piece))));
}

/** The keys that a source file hands to the lookups as they stand. */
export function keysNamedIn(code: string): string[] {
  const calls = code.matchAll(/\b(?:LocaleLookup|Translation)\(\s*(['"`])([^'"`$]+)\1/g);
  return [...calls].map((call) => call[2]!);
}

function collect(locale: string, files: TextFile[], faults: string[]): Map<string, Text> {
  const texts = new Map<string, Text>();
  const homes = new Map<string, string>();
  for (const file of files) {
    for (const [key, text] of Object.entries(file.texts)) {
      const home = homes.get(key);
      if (home) faults.push(`${locale}: "${key}" is in ${home}.json and in ${file.name}.json`);
      if (!/^\w+$/.test(key)) faults.push(`${locale}/${file.name}.json: "${key}" cannot be a key`);
      homes.set(key, file.name);
      texts.set(key, text);
    }
  }
  return texts;
}

function bothTexts(text: Text): { main: string; older: string } {
  return typeof text === 'string' ? { main: text, older: text } : text;
}

/** The code fills these in, so a translation must hold them letter by letter. */
function lostPlaceholders(english: Text, translated: Text): string[] {
  const [from, to] = [bothTexts(english), bothTexts(translated)];
  const lost = (before: string, after: string) =>
    (before.match(/<some [^<>]+>/gi) ?? []).filter((placeholder) => !after.includes(placeholder));
  return [...new Set([...lost(from.main, to.main), ...lost(from.older, to.older)])];
}

function encode(text: string): string {
  return Buffer.from(text, 'utf8').toString('base64');
}
