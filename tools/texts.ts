/** Builds the text tables of the app from the readable files under src/locales/texts. */
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';

import { startCode } from './startCode';
import { type TextFile, buildTables, choicesModule, keysNamedIn, keysWithinReach } from './textTables';

const source = 'src/locales/texts';
const target = 'src/locales/generated';
/**
 * Shared by the whole run: reading, the start's code and the key search add to it instead of
 * throwing, and main prints it once at the end.
 */
const faults: string[] = [];

// This call must stay below the constants, since main uses them before its first await.
void main();

async function main() {
  const locales = new Map(readdirSync(source).map((locale) => [locale, readTexts(locale)]));
  // English is the reference for the key types, the start keys and the search for unknown keys.
  // Without that folder the list is empty, and each key named in the code becomes a fault.
  const english = locales.get('en-in') ?? [];
  const keys = english.flatMap((file) => Object.keys(file.texts));
  const startKeys = await keysOfTheStart(keys);

  mkdirSync(target, { recursive: true });
  writeIfNew('keys.ts', keyTypes(english.map((file) => file.name)));
  for (const [locale, files] of locales) {
    const tables = buildTables(locale, files, english, startKeys);
    faults.push(...tables.faults);
    writeIfNew(`${locale}.ts`, tables.start);
    writeIfNew(`${locale}.features.ts`, tables.features);
    const missing = tables.missing.length ? `, ${tables.missing.length} of them still in English:` : '';
    console.log(`${locale}: ${tables.count} texts, ${startKeys.size} at the start${missing}`, summary(tables.missing));
  }
  writeIfNew('choices.ts', choicesModule(locales.values()));
  findUnknownKeys(new Set(keys));

  // The tables are written all the same: one wrong text must not keep the rest of the app from being worked on.
  if (faults.length > 0) {
    console.error(faults.join('\n'));
    process.exitCode = 1;
  }
}

async function keysOfTheStart(keys: string[]): Promise<Set<string>> {
  try {
    return keysWithinReach((await startCode()).code, keys);
  } catch (error) {
    faults.push(`The start gets all texts, since its code cannot be read. ${(error as Error).message}`);
    // Falling back to all keys makes the start bigger but leaves no text out of it.
    return new Set(keys);
  }
}

function findUnknownKeys(known: Set<string>) {
  for (const path of readdirSync('src', { recursive: true, encoding: 'utf8' })) {
    // The lookbehind drops tests: Home.tsx is searched, Home.test.tsx is not.
    if (!/(?<!\.test)\.tsx?$/.test(path) || path.startsWith('locales/')) continue;
    for (const key of keysNamedIn(readFileSync(join('src', path), 'utf8'))) {
      if (!known.has(key)) faults.push(`src/${path} asks for "${key}", which no file in ${source}/en-in holds`);
    }
  }
}

function readTexts(locale: string): TextFile[] {
  const files: TextFile[] = [];
  // Sorting keeps the numbering in keys.ts the same on every machine, so writeIfNew sees a
  // difference only when the files differ.
  for (const file of readdirSync(join(source, locale)).sort()) {
    if (!file.endsWith('.json')) continue;
    try {
      const texts = JSON.parse(readFileSync(join(source, locale, file), 'utf8'));
      files.push({ name: basename(file, '.json'), texts });
    } catch (error) {
      // The other files are still read. If an English file fails, its keys are unknown too, so one
      // broken file can bring many faults.
      faults.push(`${locale}/${file} cannot be read: ${(error as Error).message}`);
    }
  }
  return files;
}

/**
 * Numbered names spare file names from having to be valid identifiers. Two files give keyof typeof
 * file0 | keyof typeof file1, and none give never, which admits no key.
 */
function keyTypes(files: string[]): string {
  const variable = (index: number) => `file${index}`;
  return [
    ...files.map((file, index) => `import type ${variable(index)} from '../texts/en-in/${file}.json';`),
    `export type LocaleKey =${files.map((_, index) => `\n  | keyof typeof ${variable(index)}`).join('') || ' never'};`,
    '',
  ].join('\n');
}

/** A file that stays as it was keeps its date, so that a running app does not reload for nothing. */
function writeIfNew(name: string, content: string) {
  const path = join(target, name);
  try {
    if (readFileSync(path, 'utf8') === content) return;
  } catch {
    // Not there yet.
  }
  writeFileSync(path, content);
}

/**
 * Twelve keys give the first ten and "and 2 more"; an empty list gives an empty string.
 */
function summary(keys: string[]): string {
  const more = keys.length > 10 ? ` and ${keys.length - 10} more` : '';
  return keys.slice(0, 10).join(', ') + more;
}
