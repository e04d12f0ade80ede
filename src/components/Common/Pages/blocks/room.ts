import { lettersOf } from '../../Text/letters';

/** So many letters, or so many words where those take more: whoever was promised words is not held to letters. */
export interface Room {
  letters: number;
  words?: number;
}

/** The part of a text that there is room for. */
export function fitting(text: string, { letters, words = 0 }: Room): string {
  if (text.length <= letters) return text;
  const byLetters = lettersOf(text).slice(0, letters).join('');
  const byWords = new RegExp(`^(\\s*\\S+){0,${words}}`).exec(text)![0];
  return (byLetters.length > byWords.length ? byLetters : byWords).trimEnd();
}

/**
 * How full the room is, as "12/200", once it is full to that share. It counts letters or words, whichever leave more.
 */
export function countIn(text: string, { letters, words = 0 }: Room, share: number): string | undefined {
  if (text.length < letters * share) return undefined;
  const inLetters = { used: lettersOf(text).length, most: letters };
  const inWords = { used: text.split(/\s+/).filter(Boolean).length, most: words };
  const { used, most } = inWords.used / words < inLetters.used / letters ? inWords : inLetters;
  return used < most * share ? undefined : `${used}/${most}`;
}

/** The last words of a text, to know its end by. */
export const endOf = (text: string): string =>
  lettersOf(text)
    .slice(-24)
    .join('')
    .replace(/^\S*\s+/, '');
