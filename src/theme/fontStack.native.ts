/** A phone takes one name, and finds letters that the face lacks by itself. */
export const fontStack = (family: string): string => family;
