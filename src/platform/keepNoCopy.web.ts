/** A browser asks a backend at another address nothing at all while it does not allow each header by its name. */
export const keepNoCopy: Record<string, string> = {};
