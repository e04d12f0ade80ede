/** Tells hours, places, dates and amounts from phone numbers, in three languages as people mix them. */

const CLOCK = '(?:[01]?\\d|2[0-4])(?:[.:][0-5]\\d)?';
const HOUR = '(?:[ap]\\.?m\\b|h(?:ou)?rs?\\b|baje|[x*×/] ?7(?!\\d)|बजे|ಗಂಟೆ)';
const TILL = '(?:to|till?|until|se|से|ರಿಂದ)';

/** "560034", and "560 034" unless its end is the code of a big city. */
const POSTCODE = '[1-8]\\d\\d(?: 0(?!11|20|22|33|40|44|79|80)\\d\\d|\\d{3})';
/** Begins a number, but not the last four figures of one: "861234 0567". */
const NOUGHT = '0(?!\\d{3}(?!\\d|[ )-]{1,3}\\d\\d ?\\d))';
/** Without its code. No year begins it. */
const LANDLINE = '(?!20[0-3]\\d)[2-6]\\d{3}[ -]?\\d{4}(?!\\d)';

/** In the groups that people write it in. */
const MOBILE = '[6-9]\\d(?:\\d\\d[ -]?\\d{3}[ -]?\\d{3}|\\d[ -]\\d{3}[ -]\\d{4}|(?: \\d\\d){4})(?!\\d)';

const PLACE = [
  '\\b(?:flat|apartment|door|house|quarters|sector|plot|block|ward|bed|bus|page|chapter|verse|ext|extn|extension|fees?|since|born|(?<!control )room)',
  'ಕೊಠಡಿ|ಫ್ಲಾಟ್|ಮನೆ|ಪುಟ|कमरा|फ़?्लैट|मकान|पेज',
  // What therapists write about.
  '\\b(?:pulse|heart rate|sugar|weight|scores?|count(?:ing)?(?: back(?:wards)?| down)?(?: from| to)?)',
].join('|');
const IS = '[ .:-]{0,3}(?:(?:no|number|is|was|were|of|ನಂ|ಸಂಖ್ಯೆ|नं|नंबर)[ .:-]{0,3})?';
/** The letter of a house, but not the one that says mobile, office, phone, residence or telephone. */
const LETTER = '(?:^|[^a-z])[a-lnqsu-z]-?';

/** Figures that are no part of a phone number, though they may stand right beside one. */
const OTHER_FIGURES = new RegExp(
  [
    '(?:https?:|www\\.|\\.(?:com|org|in)/)\\S+',
    `\\b(?:isbn|pnr|account|a/c|(?:customer|patient) id)${IS}\\d[\\d-]*`,
    `\\b(?:file|uhid|reg(?:istration)?\\.? no|booking id)${IS}\\d+`,
    `\\b(?:meeting|zoom) id${IS}\\d{3}[ -]?\\d{3,4}[ -]?\\d{4}(?!\\d)`,
    '(?:₹|\\brs\\b\\.?) ?[\\d.,]+|[\\d,]+/-',
    // A blood group's plus begins no number.
    '\\b(?:a|b|ab|o)\\+',
    // "Flat no. 204", "B-12", "ext 5", but not the start of a number: "Amma's house 2699 5000".
    `(?=\\d)(?<=${LETTER}|#|(?:${PLACE})${IS})(?:00\\d\\d?|(?!${LANDLINE}|${MOBILE})[1-9]\\d{0,3})(?!\\d)`,
    // A postcode before a number, or behind one.
    `(?<!\\d[ .()-]{0,4})${POSTCODE}(?: {1,3}| ?- )(?=\\(?(?:\\+|${NOUGHT}|${MOBILE}|[6-9]\\d{4}|\\d\\d[ )-]|${LANDLINE}))`,
    `(?<=(?<!\\d[ -]?)(?:${LANDLINE}|${MOBILE})(?: {1,3}| ?- ))${POSTCODE}(?!\\d)`,
    // "10 am to 5", "24 hrs".
    `(?<!\\d|\\d\\.)${CLOCK} ?(?:${HOUR}(?: ?(?:-|${TILL}) ?${CLOCK}(?!\\d|[ -]\\d{4}))?|${TILL} ?${CLOCK}(?!\\d))`,
    // "9-5", but not inside "98-12-10-23-45", and "2345 6789 - 10 - 5".
    `(?<!\\d|\\. ?|(?<!\\d{3} )- ?)${CLOCK}(?:-${CLOCK}(?!\\d|[-.] ?\\d)| ?- ?${CLOCK}(?!\\d| ?[-.] ?\\d))`,
    // "2200-0600", "500-1000".
    '(?<!\\d[ -]?)\\d\\d?00 ?- ?\\d\\d?00(?!-?\\d)',
    // "26-12-2026", "3rd", the "1)" of a list, and "(62)" behind a number.
    '(?<!\\d[-.]?)[0-3]?\\d([-./])[01]?\\d\\1(?:19|20)?\\d\\d(?![-.]?\\d)',
    '(?<!\\d)\\d{1,3}[a-z]',
    '^ *\\d\\d?\\) |\\(\\d\\d?\\)(?![ -]*\\d)',
    // "(732) 555-0123": an American number without its country's code would pass for an Indian one.
    '(?<![+\\d][ (]*)(?:1[ .-]?)?\\([2-9]\\d\\d\\) ?\\d{3}[ .-]\\d{4}(?!\\d)',
  ].join('|'),
  'gim',
);

export const withoutOtherFigures = (text: string) =>
  text.replace(OTHER_FIGURES, (figures) => ','.repeat(figures.length));
