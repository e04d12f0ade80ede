/** As many cells to a side as a finger can still hit on a small phone. */
export const SIDE = 7;

/** A letter with its signs, and the consonants that hang on it: what a reader of the script takes as one. */
export const syllablesOf = (word: string): string[] => word.match(/(?:\p{L}\p{M}?[\u094d\u0ccd])*\p{L}\p{M}*/gu) ?? [];

/** The same row of numbers below `limit` every time, so a puzzle looks as it did when it is opened again. */
const dice = (seed: number) => {
  let state = seed;
  return (limit: number) => {
    state = (state * 48271) % 2147483647;
    return state % limit;
  };
};

/** The cells row by row. Words run across and down by turns, and cross only where they share a syllable. */
export function layOut(words: readonly string[], filler: string): string[] {
  const roll = dice([...words.join('')].reduce((sum, letter) => sum + letter.charCodeAt(0), 1));
  const cells = Array.from<string | undefined>({ length: SIDE * SIDE });

  const place = (count: number): boolean => {
    const word = words[count];
    if (word === undefined) return true;
    const syllables = syllablesOf(word);
    const stride = count % 2 ? SIDE : 1;
    const first = roll(cells.length);
    return cells.some((_, tried) => {
      const start = (first + tried) % cells.length;
      const along = stride === 1 ? start % SIDE : Math.floor(start / SIDE);
      const spots = syllables.map((syllable, at) => ({ syllable, spot: start + at * stride }));
      const clashes = spots.some(({ syllable, spot }) => (cells[spot] ?? syllable) !== syllable);
      if (along + syllables.length > SIDE || clashes) return false;
      const empty = spots.filter(({ spot }) => cells[spot] === undefined);
      for (const { syllable, spot } of empty) cells[spot] = syllable;
      if (place(count + 1)) return true;
      for (const { spot } of empty) cells[spot] = undefined;
      return false;
    });
  };

  if (!place(0)) throw new Error('These words do not fit into one grid');
  const spare = syllablesOf(filler);
  return cells.map((cell) => cell ?? spare[roll(spare.length)]!);
}
