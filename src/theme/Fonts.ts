export const Fonts = {
  POPPINS_REGULAR: 'Poppins-Regular',
  MONTSERRAT_REGULAR: 'Montserrat-Regular',
} as const;

/** Cuts that only headings use; the phone carries them beside the two regular faces. */
export const HeadingFonts = {
  MEDIUM: 'Montserrat-Medium',
  BOLD: 'Montserrat-Bold',
} as const;
