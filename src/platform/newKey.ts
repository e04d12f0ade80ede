/** A name that no other phone gives, at any other time. */
export const newKey = (): string => Date.now().toString(36) + Math.random().toString(36).slice(2);
