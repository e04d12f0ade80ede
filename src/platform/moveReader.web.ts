/** In a browser whoever goes on with the keyboard stays at the button. */
export const moveReader = (_to: unknown): void => {};
