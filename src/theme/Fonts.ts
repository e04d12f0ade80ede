import { fontStack } from './fontStack';

export const Fonts = {
  POPPINS_REGULAR: fontStack('Poppins-Regular'),
  MONTSERRAT_REGULAR: fontStack('Montserrat-Regular'),
} as const;

/** Cuts that only headings use; the phone carries them beside the two regular faces. */
export const HeadingFonts = {
  MEDIUM: fontStack('Montserrat-Medium'),
  BOLD: fontStack('Montserrat-Bold'),
} as const;
