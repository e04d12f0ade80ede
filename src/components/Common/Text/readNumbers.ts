/**
 * Finds the phone numbers in what somebody wrote, where hours, house numbers and ages stand beside them. A wrong
 * number is worse than none: figures that may as well be something else are no number.
 *
 * 1. The text is written in one way, letter for letter, and figures that are no part of a number are struck out.
 * 2. What is left are rows of groups: "Amma 2 98450 12345" has the row 2, 98450, 12345.
 * 3. Of all ways to read a row as numbers, the one holds that leaves the fewest figures over.
 */
import { countsSomething, namesService, namesSomethingElse, withoutOtherFigures } from './aroundNumbers';

export interface FoundNumber {
  /** Where it stands in the text. */
  at: number;
  end: number;
  dialled: string;
  /** It works from any phone, and is nothing but a phone number. */
  isSure: boolean;
}

interface Group {
  figures: string;
  at: number;
  end: number;
}

const inOneWay = (text: string) =>
  text
    // Devanagari and Kannada figures stand in the same order as ours, from a code that ends in 6.
    .replace(/[०-९೦-೯]/g, (figure) => String((figure.charCodeAt(0) % 16) - 6))
    // Phone books add marks that nobody sees.
    .replace(/[^\S\n]|[\u00ad\u200b\u200e\u200f\u202a-\u202e\u2060-\u2069]/g, ' ')
    .replace(/[\u2010-\u2015\u2212]/g, '-')
    // "560 034" is a postcode: its end is no code of a city, and "001" calls nobody abroad.
    .replace(/(?<!\d[ -]?)([1-8]\d\d)[ -](0(?!11|20|22|33|40|44|79|80)\d\d)(?!\d)/g, '$1$2 ')
    // "0824/2212345" is one number; "22123450/51" has another after it.
    .replace(/(?<=(?<!\d)0\d{2,4} ?)\/(?= ?\d{3,4} ?\d{3,4}(?!\d))/g, '-')
    // "+44 (0) 20": this nought is for callers over there.
    .replace(/(?<=(?:\+|\b00)\d{1,3}[ )-]*)\(0\)/g, '   ');

const ROW = /(?:\+[ (]*)?\d+(?:[ ().-]{1,6}\d+)*/g;
const GROUP = /(?:\+[ (]*)?\d+/g;

const groupsOf = (row: RegExpMatchArray): Group[] =>
  [...row[0].matchAll(GROUP)].map(({ 0: group, index }) => {
    const at = row.index! + index;
    return { figures: group.replace(/[ (]/g, ''), at, end: at + group.length };
  });

/** What can be dialled from anywhere. These look at the figures alone, as people group them in every way. */
const WHOLE = [
  // A mobile number, or a landline with its code.
  /^(?:(?:(?:\+|00)910?|0)[1-9]|(?:91)?[6-9])\d{9}$/,
  /^18(?:00\d{6,7}|60\d{7})$/,
  // Abroad. Where most people's relatives live the length is known, so that nothing behind is taken along.
  /^(?:\+|00)(?:1\d{10}|440?\d{10}|(?:61|966)\d{9}|971\d{8,9}|(?:65|965|968|973|974)\d{8})$/,
  /^(?:\+|00)(?!1|44|61|65|91|96[568]|97[134]|[7-9]\d{9}$)[2-9]\d{7,14}$/,
];

/** The codes of the eight big cities are often written without their nought. */
const CITY = /^(?:11|20|22|33|40|44|79|80) [2-46]\d{3} ?\d{4}$/;

/**
 * These pass for a mobile number, but may be an age before a landline, an hour after one, or an American or British
 * number without its plus.
 */
const UNCLEAR =
  /^(?:[6-9] \d{5} \d{4}|(?!79|80)[6-8]\d [2-7]\d{3} ?\d{4}|[67]\d{3} ?\d{4} \d\d|[6-8]\d\d [2-6]\d{6}|1 (?!8[06]0)\d{3} \d{3} \d{4}|44 7\d{3} ?\d{3} ?\d{3})$/;

/** A landline without its code, but no two years. */
const LOCAL = /^(?!20\d\d 20|\d{3} 0)[2-7]\d{2,3} ?\d{4}$/;
const HELPLINE = /^(?:112|181|1098|14[45]\d\d|15526\d)$/;
/** Services too, but as often a room, a price or a year. */
const SERVICE = /^(?:10[0-248]|139|10[3-9]\d|1930)$/;

const joined = (groups: Group[], by = '') => groups.map(({ figures }) => figures).join(by);

const isWhole = (groups: Group[]) =>
  CITY.test(joined(groups, ' ')) ||
  (groups.at(-1)!.figures.length > 1 && WHOLE.some((shape) => shape.test(joined(groups))));

const isNumber = (groups: Group[]) =>
  isWhole(groups) || [UNCLEAR, LOCAL, HELPLINE, SERVICE].some((shape) => shape.test(joined(groups, ' ')));

const toDial = (groups: Group[]) =>
  CITY.test(joined(groups, ' '))
    ? `0${joined(groups)}`
    : joined(groups)
        .replace(/^91(?=\d{10}$)/, '+91')
        .replace(/^(\+|00)(91|44)0/, '$1$2');

interface Reading {
  numbers: Group[][];
  /** The figures that belong to none. */
  left: string[];
}

const LONGEST = 18;

function read(row: Group[], text: string): Reading {
  /** The best reading of what begins at each group, found from the last to the first. */
  const best: Reading[] = [];
  best[row.length] = { numbers: [], left: [] };
  for (let from = row.length - 1; from >= 0; from--) {
    const { figures, at } = row[from]!;
    const without = best[from + 1]!;
    let reading = { numbers: without.numbers, left: [figures, ...without.left] };
    const beginsNone = /^[1-9]\d{0,3}$/.test(figures) && namesSomethingElse(text.slice(0, at));
    for (let to = from + 1; to <= row.length && !beginsNone; to++) {
      const number = row.slice(from, to);
      if (joined(number).length > LONGEST) break;
      if (!isNumber(number)) continue;
      const { numbers, left } = best[to]!;
      const spared = reading.left.join('').length - left.join('').length;
      if (spared > 0) reading = { numbers: [number, ...numbers], left };
      // Two ways that are as good: nobody can tell.
      if (spared === 0) reading = { numbers: [], left };
    }
    best[from] = reading;
  }
  return best[0]!;
}

/** All phone numbers in a text, in their order. */
export function numbersIn(words: string): FoundNumber[] {
  if (!/[\d०-९೦-೯]/.test(words)) return [];
  const text = withoutOtherFigures(inOneWay(words));
  return [...text.matchAll(ROW)].flatMap((row) => {
    const { numbers, left } = read(groupsOf(row), text);
    const longestLeft = Math.max(0, ...left.map((figures) => figures.length));
    return numbers.flatMap((groups) => {
      if (UNCLEAR.test(joined(groups, ' '))) return [];
      const { at } = groups[0]!;
      const { end } = groups.at(-1)!;
      const dialled = toDial(groups);
      if (isWhole(groups)) return { at, end, dialled, isSure: true };

      // Beside other figures a short number may be a piece of something longer.
      const { length } = dialled;
      if (longestLeft > (length < 5 || length === 7 ? 0 : 2)) return [];
      if (length > 6) return { at, end, dialled, isSure: false };

      const before = text.slice(0, at);
      const after = text.slice(end);
      const isSure = namesService(before, after);
      const isMeant = (isSure || HELPLINE.test(dialled)) && !countsSomething(before, after);
      return isMeant ? { at, end, dialled, isSure } : [];
    });
  });
}
