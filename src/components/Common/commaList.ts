/**
 * Stands for a comma inside an item. A backslash would not do: texts without a comma are kept as they are, so one
 * that ends in a backslash would swallow the next. This small comma also reads right wherever it is not turned back.
 */
const INNER_COMMA = '\uFE50';

/** Several items as the one text that the tree keeps. Empty items keep their places. */
export const joinItems = (items: readonly string[]): string =>
  items.map((item) => item.replace(/,/g, INNER_COMMA)).join(',');

export const splitItems = (kept: string | null | undefined): string[] =>
  kept ? kept.split(',').map((item) => item.split(INNER_COMMA).join(',')) : [];
