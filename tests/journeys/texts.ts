import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

import type { Language } from './Phone';

/** The app's texts in a language, for journeys that are the same in several. */
export function textsIn(language: Language): (key: string) => string {
  const folder = path.join(import.meta.dirname, '../../src/locales/texts', language);
  const files = readdirSync(folder).map((file) => JSON.parse(readFileSync(path.join(folder, file), 'utf8')));
  const texts: Record<string, string> = Object.assign({}, ...files);
  return (key) => {
    if (typeof texts[key] !== 'string') throw new Error(`There is no text "${key}" in ${language}`);
    return texts[key];
  };
}
