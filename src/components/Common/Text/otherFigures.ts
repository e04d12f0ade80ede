const { raw } = String;

/** The codes of the eight big cities, without their nought. */
export const BIG_CITY = '(?:11|20|22|33|40|44|79|80)';

const PLACE = [
  raw`\b(?:flat|apartment|house|(?<!control )room|door|plot|block|sector|ward|bus|page|extn?|[dh]\W?no)`,
  raw`ಕೊಠಡಿ|ಫ್ಲಾಟ್|ಮನೆ|कमरा|फ़?्लैट|मकान|#|\b[a-z]-?(?=\d)`,
].join('|');
const NUMBER = '[ .:-]{0,3}(?:(?:no|number|ನಂ|ಸಂಖ್ಯೆ|नं|नंबर)[ .:-]{0,3})?';

const YEAR = raw`(?:19\d|20[0-2])\d`;

/** Figures that would pass for a phone number, or for a part of the one that they stand beside. */
const OTHER_FIGURES = new RegExp(
  [
    raw`(?:https?:|www\.|\.(?:com|org|in)/)\S+`,
    // The name in an address for mail or payments, but not "Ravi @9845012345".
    raw`[\w.+-]+@(?=[a-z])`,
    // "100 Feet Road".
    raw`\b\d{2,3}[ -]{0,3}(?:(?:feet|foot|ft)\b|ಅಡಿ|ಫೀಟ್|फ़?[िीु]ट)`,
    raw`\b(?:id|file|account|a/c|isbn|pnr|reg\.?)${NUMBER}\d+`,
    // "Rs 1500", "fee 500-1000", but not a number's first half: "500rs fees 98450 12345".
    raw`(?:₹|\b(?:rs|fees?)\b\.?) ?\d{1,4}(?:000)?(?!\d)`,
    // "2019-2023", "22081985".
    raw`(?<!\d[ )/-]{0,2})(?:${YEAR}[ -]|[0-3]\d(?:0\d|1[0-2]))${YEAR}(?!\d)`,
    // "Flat no. 104", "B-12", but not the start of a number: "Amma's house 98 45 01 23 45".
    raw`(?<=(?:${PLACE})${NUMBER})(?!0)1?\d{1,3}(?!\d|[ -]\d{2,3}[ -]\d)`,
    // A postcode, but not the start of a number: "734936 0292".
    raw`(?<!\d[ ()./-]{0,3})[1-8]\d\d(?: 0(?!${BIG_CITY})\d\d|\d{3})(?!\d|[ -]\d{4}(?![ -]?\d))`,
    // From abroad without a plus, which would call somebody in India.
    raw`(?<![+\d][ (]*)(?:001[ -][6-9]\d{9}|(?:1-(?!8)\d{3}-|\(\d{3}\) ?)\d{3}-\d{4}|44 7\d{3} \d{6})(?!\d)`,
    // Two of three groups are a number. Which?
    raw`(?<!\d ?)[6-9]\d{4} [6-9]\d{4} \d{5}(?! ?\d)`,
  ].join('|'),
  'gi',
);

export const withoutOtherFigures = (text: string) =>
  text.replace(OTHER_FIGURES, (figures) => ','.repeat(figures.length));
