/**
 * The mark: one line drawn around a dot, as a kolam is, which is a "p", and somebody being held.
 * The word goes on with the same line. On the word's grid the small letters stand between 30 and 70.
 */
export const pLine = 'M14 94V48A20 20 0 1 1 31 69.8';
export const dot = { cx: 34, cy: 49, r: 6.5 };
