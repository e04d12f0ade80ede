/** What a face has no letters for is shown in a plain face of the system; a browser would take one with serifs. */
export const fontStack = (family: string): string => `${family}, sans-serif, 'Noto Sans Kannada'`;
