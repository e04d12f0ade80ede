import { choices } from './generated/choices';

/** Whether two texts are the same words, or one choice in two languages. `tools/textTables.ts` lists the choices. */
export const isSameChoice = (one: string, other: string): boolean =>
  one === other || choices.some((wordings) => wordings.includes(one) && wordings.includes(other));

/**
 * What the tree keeps by its words, as it reads today: each of the options on offer in the language of the day, and
 * once, also where two phones had it in two languages. The person's own words stay as they are.
 */
export const inTodaysWords = (stored: readonly string[], offered: readonly string[]): string[] => {
  const today = stored.map((words) => offered.find((option) => isSameChoice(option, words)) ?? words);
  return today.filter((words, at) => !offered.includes(words) || today.indexOf(words) === at);
};
