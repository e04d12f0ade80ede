/** Puts a value into the first place that a text holds open for it. */
export const arrangeString = (text: string, value: string): string => text.replace('<Some message>', () => value);

export const maxWord = (text: string, number: number): string => text.replace('<some number>', String(number));

/** Puts words, in their order, into the places that a text holds open. Words put in are not searched again. */
export const replaceVariableWithWords = (text: string, variable: string, words: readonly string[]): string =>
  text
    .split(variable)
    .map((part, at, parts) => (at === parts.length - 1 ? part : part + (words[at] ?? variable)))
    .join('');
