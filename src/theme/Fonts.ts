import { fontStack } from './fontStack';

export const Fonts = {
  POPPINS_REGULAR: fontStack('Poppins-Regular'),
} as const;

/** Cuts that only headings use; the phone carries them beside the regular face. */
export const HeadingFonts = {
  MEDIUM: fontStack('Montserrat-Medium'),
  BOLD: fontStack('Montserrat-Bold'),
} as const;
