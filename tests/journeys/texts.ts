import { existsSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

import type { Language } from './Phone';

const folderOf = (language: Language) => path.join(import.meta.dirname, '../../src/locales/texts', language);

/** The app's texts in a language, for journeys that are the same in several. What it lacks is English, as in the app. */
export function textsIn(language: Language): (key: string) => string {
  const folders = [folderOf('en-in'), folderOf(language)].filter(existsSync);
  const files = folders.flatMap((folder) =>
    readdirSync(folder).map((file) => JSON.parse(readFileSync(path.join(folder, file), 'utf8'))),
  );
  const texts: Record<string, string> = Object.assign({}, ...files);
  return (key) => {
    if (typeof texts[key] !== 'string') throw new Error(`There is no text "${key}" in ${language}`);
    return texts[key];
  };
}
