/*
 * Serves the letters as records built from a JSON list and a folder of Markdown files, one file
 * for each language of a letter. The list gives name, type and date; the files give the words and,
 * through their names, the languages.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

import list from '../../content/letters/letters.json';
import { paths } from '../../src/backend/protocol';
import type { LetterContent, LetterRecord } from '../../src/state/letters';
import type { Feature } from '../http/calls';

const FOLDER = path.join(__dirname, '../../content/letters');

/** A file such as "night.kn.md" holds "# heading", the paragraphs and, if there is a recording, "> its caption". */
function readLetter(file: string): Pick<LetterContent, 'heading' | 'text' | 'audioText'> {
  const [heading = '', ...paragraphs] = readFileSync(path.join(FOLDER, file), 'utf8')
    .trim()
    .split(/(?:\r?\n){2}/);
  // Only a last paragraph can be the caption. It is taken off here, before the rest is joined, or
  // it would show up in the text too.
  const caption = paragraphs.at(-1)?.startsWith('> ') ? paragraphs.pop() : undefined;
  return { heading: heading.slice(2), text: paragraphs.join('\n\n'), audioText: caption?.slice(2) };
}

/**
 * The dot after the name keeps "night" from also taking the files of "nightfall". "night.kn.md"
 * gives the language "kn" and the id "night-kn". Without a caption there is no audioLink.
 */
function everyLetter(origin: string): LetterRecord[] {
  const files = readdirSync(FOLDER);
  return list.map(({ name, type, createdOn }) => ({
    type,
    content: files
      .filter((file) => file.startsWith(`${name}.`))
      .map((file) => {
        const language = file.split('.')[1]!;
        const words = readLetter(file);
        const audioLink = words.audioText && `${origin}/resources/letters/${name}.m4a`;
        return { id: `${name}-${language}`, language, type, createdOn, ...words, audioLink };
      }),
  }));
}

export const letters: Feature = {
  routes: [
    { method: 'GET', path: paths.letters, answer: ({ origin }) => ({ body: { response: everyLetter(origin) } }) },
  ],
};
