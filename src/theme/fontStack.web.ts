/** What a face has no letters for is shown in a plain face of the system; a browser would take one with serifs. */
export const fontStack = (family: string): string =>
  `${family}, 'Noto Sans Kannada', 'Noto Sans Devanagari', system-ui, sans-serif`;
