import { StyleSheet } from 'react-native';
import { GetCurrentLocale } from '@/locales';
import { Colors } from './Colors';
import { Fonts, HeadingFonts } from './Fonts';
import { textSize } from './sizes';

/** Below this no script stays readable on a cheap screen, whatever the window's scale says. */
const SMALLEST_TEXT = 13;

const sized = (nominal: number, leading = 1.45) => {
  const fontSize = Math.max(textSize(nominal), SMALLEST_TEXT);
  const tall = GetCurrentLocale() === 'en-in' ? leading : leading + 0.15;
  return { fontSize, lineHeight: Math.round(fontSize * tall) };
};

export const space = { xs: 4, s: 8, m: 16, l: 24, xl: 32 } as const;

export const radius = { s: 8, m: 14, l: 22, round: 999 } as const;

/** The smallest side of anything that a finger must hit. */
export const TOUCH = 44;

/**
 * The headings' face has no Indian letters. Kannada takes them from the phone's own fonts, which need the weight named.
 * Hindi takes the body's face: the phone's would make a heading look smaller than the text under it.
 */
const isHindi = GetCurrentLocale() === 'hi';
const boldFace = { fontFamily: isHindi ? Fonts.POPPINS_REGULAR : HeadingFonts.BOLD, fontWeight: 'bold' } as const;
const mediumFace = isHindi
  ? ({ fontFamily: Fonts.POPPINS_REGULAR, fontWeight: '600' } as const)
  : ({ fontFamily: HeadingFonts.MEDIUM, fontWeight: '500' } as const);

export const text = StyleSheet.create({
  title: { ...sized(22, 1.3), ...boldFace, color: Colors.GREY_24 },
  heading: { ...sized(18, 1.35), ...boldFace, color: Colors.GREY_24 },
  subheading: { ...sized(16, 1.35), ...mediumFace, color: Colors.GREY_24 },
  body: { ...sized(16), fontFamily: Fonts.POPPINS_REGULAR, color: Colors.GREY_24 },
  small: { ...sized(14), fontFamily: Fonts.POPPINS_REGULAR, color: Colors.DARK_GREY },
  button: { ...sized(16, 1.3), ...boldFace, color: Colors.GREY_24 },
  bold: { fontWeight: 'bold' },
  italic: { fontStyle: 'italic' },
  centred: { textAlign: 'center' },
});

export const surface = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  padded: { paddingHorizontal: space.l, paddingVertical: space.m },
  card: {
    backgroundColor: Colors.WHITE,
    borderRadius: radius.m,
    padding: space.m,
    shadowColor: Colors.BLACK,
    shadowOpacity: 0.08,
    shadowRadius: 10,
    shadowOffset: { width: 0, height: 3 },
    elevation: 3,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  fill: { flex: 1 },
  /** Darkens the page under a dialog. */
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(28, 31, 31, 0.55)' },
});
