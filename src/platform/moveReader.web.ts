/** In a browser whoever goes on with the keyboard stays at the button. */
export const moveReader = (_to: unknown): void => {};

export const noteButton = (_button: unknown): void => {};

/** A browser knows itself where the keyboard is. */
export const notePress = (_event: unknown): void => {};

/** To be called when something opens over the page. Gives the way back to where the keyboard was. */
export const keepReadersPlace = (): (() => void) => {
  const place = document.activeElement as HTMLElement | null;
  return () => place?.focus();
};
