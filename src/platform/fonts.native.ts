/** A phone's app carries its fonts from the build on. */
export const loadFonts = (): void => {};
