/**
 * Finds the phone numbers in what somebody wrote, where hours, house numbers and ages stand beside them. `WAYS` has the
 * ways in which a number is written; what looks like one but is none, `otherFigures.ts` strikes out first.
 */
import { BIG_CITY, withoutOtherFigures } from './otherFigures';

export interface FoundNumber {
  /** Where it stands in the text. */
  at: number;
  end: number;
  dialled: string;
  /** A whole number works from any phone. A landline without its code may as well be a receipt's. */
  kind: 'whole' | 'landline' | 'service';
}

export const hasFigures = (text: string): boolean => /[\d०-९೦-೯]/.test(text);

/** Devanagari and Kannada figures stand in the same order as ours, from a code that ends in 6. */
export const withOurFigures = (text: string): string =>
  text.replace(/[०-९೦-೯]/g, (figure) => String((figure.charCodeAt(0) % 16) - 6));

const inOneWay = (text: string) =>
  withOurFigures(text)
    // Phone books add marks that nobody sees.
    .replace(/[^\S\n]|[\u00ad\u200b-\u200f\u202a-\u202e\u2060-\u2069]/g, ' ')
    .replace(/[\u2010-\u2015\u2212]/g, '-');

const { raw } = String;

/** So many figures in groups, none of them alone. Two at the end, behind a longer group, are an age or an hour. */
const figures = (count: number | string) =>
  raw`(?:(?:(?<=\d\d)(?:\.|[ )-]{1,3})(?=\d\d))?\d){${count}}(?!\d)(?<!\d{3}[ .)-]{1,3}\d\d)`;

/** What may stand around a code. */
const GAP = '[ ()-]{0,3}';

/** Where most people's relatives live the length is known, so that nothing behind the number is taken along. */
const ABROAD = [
  `(?:1|7|44)${GAP}(?:0${GAP})?${figures(10)}`,
  `(?:61|966|971)${GAP}${figures(9)}`,
  `(?:65|965|968|973|974)${GAP}${figures(8)}`,
  raw`[2-9]\d${GAP}\d${GAP}\d${GAP}${figures('5,11')}`,
].join('|');

/** Police, ambulances and helplines. Any other short number is a house's, an hour or an amount. */
const SERVICES = [
  '100|101|102|103|104|108|111|112|139|181|1033|1066|1073|1078|1090|1091|1098|1298|1512|1906|1930',
  '14416|14446|14567|15100',
].join('|');

/** India's ten figures are one number, a landline's as well as a mobile's: +91 before them calls it from any phone. */
const INDIAN = [
  // "+91 98450 12345", "+91 (0)80 2345 6789", "919845012345", but not "9123 4567 8901" from an identity card.
  raw`(?:(?:\+|00)${GAP}91${GAP}|91(?:[ -]|(?=[6-9]\d{4})))(?:0${GAP})?[1-9]${figures(9)}`,
  // "+98450 12345" lacks its 91, and "O+ 98450 12345" is a blood group's. From the Maldives, ten figures are complete.
  raw`(?:\+|00)${GAP}(?!960)[7-9]\d{4}[ -]{0,3}\d{5}(?!\d)`,
  // "080-2345 6789", "0821/2345678", "098450 12345".
  raw`0[1-9](?:(?:\.|[ )/-]{0,3})\d){9}(?!\d)`,
  // Two figures before a landline are a big city's code or, as in "62 2699 5000", an age.
  raw`${BIG_CITY}(?:/|[ -]{1,3})[2-7]\d{3}[ -]?\d{4}(?!\d)`,
  raw`(?![6-8]\d[ -][2-6]\d{3})[6-9]${figures(9)}`,
].join('|');

/** Where two fit, the first holds. */
const WAYS = [
  // Toll-free: "1800-891-4416".
  `1-?8[06]0${figures('6,9')}`,
  `(${INDIAN})`,
  // Abroad: "+44 7911 123456". "007 98450 12345" begins with a flat.
  raw`(?:\+${GAP}|00(?=[2-9]\d|1[ -](?:[2-5]|\d{3}[ -]\d{3}[ -])))(?:${ABROAD})`,
  // A landline without its code. Figures right beside it make it a part of something longer.
  raw`((?<!\b[1-9]\d{1,5}[ -])[2-7]\d{2,3}[ -]?\d{4}(?!\d|[ -](?!\d{6}\b)\d{3}))`,
  raw`((?:${SERVICES})\b)`,
];
const NUMBER = new RegExp(raw`(?<!\d)(?:${WAYS.join('|')})`, 'g');

/** All phone numbers in a text, in their order. */
export function numbersIn(words: string): FoundNumber[] {
  const text = withoutOtherFigures(inOneWay(words));
  return [...text.matchAll(NUMBER)].map(({ 0: number, 1: indian, 2: landline, 3: service, index: at }) => {
    const dialled = number.replace(/[^\d+]/g, '');
    return {
      at,
      end: at + number.length,
      dialled: indian ? `+91${dialled.slice(-10)}` : dialled.replace(/(?<=^(?:\+|00)44)0/, ''),
      kind: landline ? 'landline' : service ? 'service' : 'whole',
    };
  });
}
