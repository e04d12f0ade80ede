import type { ReactNode } from 'react';

export interface Choice<Key extends string = string> {
  key: Key;
  text: string;
  /** Says no to all others: it can't be chosen beside them, nor they beside it. */
  alone?: boolean;
  /** Stands beneath a bar, such as a link that belongs to it. */
  under?: ReactNode;
}

/** Options under the keys "1", "2" and so on. */
export const numbered = (texts: readonly string[]): Choice[] =>
  texts.map((text, at) => ({ key: String(at + 1), text }));

/** The options and, after them, the person's own, which are numbered on from the last. */
export const withOwn = (options: readonly Choice[], own: readonly string[]): Choice[] => {
  const last = Math.max(options.length, ...options.map(({ key }) => Number(key) || 0));
  return [...options, ...own.map((text, at) => ({ key: String(last + at + 1), text }))];
};

export const inTableOrder = (options: readonly Choice[], chosen: readonly string[]): string[] =>
  options.map(({ key }) => key).filter((key) => chosen.includes(key));

/** The words of what is chosen, in the order of `chosen`. */
export const textsOf = (options: readonly Choice[], chosen: readonly string[]): string[] =>
  chosen.flatMap((key) => options.find((option) => option.key === key)?.text ?? []);

/** Whether one more option can't join those that are chosen. */
export const isBarred = (
  option: Choice,
  options: readonly Choice[],
  chosen: readonly string[],
  most = Infinity,
): boolean => {
  if (chosen.length === 0 || chosen.includes(option.key)) return false;
  const standsAlone = options.some(({ key, alone }) => alone && chosen.includes(key));
  return chosen.length >= most || standsAlone || option.alone === true;
};

/** How the tree keeps a choice of several: true for what is chosen, false for what was and no longer is. */
export type Flags = Record<string, boolean>;

export const flagsOf = (chosen: readonly string[], before: Flags = {}): Flags =>
  Object.fromEntries([...Object.keys(before), ...chosen].map((key) => [key, chosen.includes(key)]));

/** Several answers while they are picked: the keys, the person's own entries, and the one being typed. */
export type Picks = { chosen: readonly string[]; own: readonly string[]; typed: string };

/** What was typed and not added counts too. */
export const pickedTexts = (options: readonly Choice[], { chosen, own, typed }: Picks): string[] => [
  ...textsOf(withOwn(options, own), chosen),
  ...(typed ? [typed] : []),
];

/** The way back from `pickedTexts`: what is none of the options, or stands there twice, is the person's own. */
export const picksOf = (options: readonly Choice[], texts: readonly string[]): Picks => {
  const chosen: string[] = [];
  const own: string[] = [];
  for (const words of texts) {
    const option = options.find(({ key, text }) => text === words && !chosen.includes(key));
    if (!option) own.push(words);
    chosen.push((option ?? withOwn(options, own).at(-1)!).key);
  }
  return { chosen: inTableOrder(withOwn(options, own), chosen), own, typed: '' };
};
