/**
 * One letter with all that belongs to it: vowel signs, the consonants that an Indic sign joins to it, the parts of an
 * emoji. The phones' engine has no `Intl.Segmenter`, and where there is one it cuts "ಸ್ತ್ರೀ" into three.
 */
const LETTER =
  /\r\n|\p{RI}{2}|.(?:[\u094D\u09CD\u0A4D\u0ACD\u0B4D\u0C4D\u0CCD\u0D4D]\u200D?\p{L}|\u200D\p{Extended_Pictographic}?|[\p{M}\p{Emoji_Modifier}\u200C\u{E0020}-\u{E007F}])*/gsu;

/** The letters of a text as people see them. */
export const lettersOf = (text: string): string[] => text.match(LETTER) ?? [];
