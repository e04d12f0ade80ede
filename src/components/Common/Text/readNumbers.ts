/**
 * Finds the phone numbers in what somebody wrote, where hours, house numbers and ages stand beside them. A wrong
 * number is worse than none: figures that may as well be something else are no number.
 *
 * 1. The text is written in one way, letter for letter, and figures that are no part of a number are struck out.
 * 2. What is left are rows of groups: "Amma 2 98450 12345" has the row 2, 98450, 12345. A group is never cut.
 * 3. Of all ways to read a row, the most likely holds. Where two are as likely, nobody is called.
 */
import { withoutOtherFigures } from './otherFigures';

/** A whole number works from any phone. The others are as often a receipt's, a room's or an amount. */
type Kind = 'whole' | 'landline' | 'short';

export interface FoundNumber {
  /** Where it stands in the text. */
  at: number;
  end: number;
  dialled: string;
  kind: Kind;
}

/** A number between the words around it, without the figures that are none. */
interface NumberInWords extends FoundNumber {
  before: string;
  after: string;
}

interface Group {
  figures: string;
  at: number;
  end: number;
  /** Whether a hyphen or the end of a bracket binds it to the next. */
  isBound: boolean;
}

export const hasFigures = (text: string): boolean => /[\d०-९೦-೯]/.test(text);

/** Devanagari and Kannada figures stand in the same order as ours, from a code that ends in 6. */
export const withOurFigures = (text: string): string =>
  text.replace(/[०-९೦-೯]/g, (figure) => String((figure.charCodeAt(0) % 16) - 6));

const inOneWay = (text: string) =>
  withOurFigures(text)
    // Phone books add marks that nobody sees.
    .replace(/[^\S\n]|[\u00ad\u200b-\u200f\u202a-\u202e\u2060-\u2069]/g, ' ')
    .replace(/[\u2010-\u2015\u2212]/g, '-')
    // "0824/2212345" is one number; "22123450/51" and "98450 02345/264007" have another after it.
    .replace(/(?<=(?<!\d|(?<!\d)\d{5}[ -])(?:0|\+91[ -]?)[1-9]\d{1,3} ?)\/(?= ?\d{3,4}[ -]?\d{3,4}(?!\d))/g, '-')
    .replace(
      /(?<=(?<![\d/][ .-]{0,3})(?:91[ -])?(?:11(?! ?\/ ?20[0-3]\d)|20|22|33|40|44|79|80) ?)\/(?= ?[2-7]\d{3}[ -]?\d{4}(?!\d))/g,
      '-',
    )
    // "+44 (0) 20": this nought is for callers over there.
    .replace(/(?<=(?:\+|\b00)\d{1,3}[ )-]*)\(0\)/g, '   ');

/** A full stop before a space ends a sentence, and the number. */
const ROW = /(?:\+[ (]*)?\d+(?:(?:\.|[ ()-]{1,6})\d+)*/g;

const groupsOf = (row: RegExpMatchArray): Group[] =>
  [...row[0].matchAll(/(?:\+[ (]*)?\d+/g)].map(({ 0: group, index }) => {
    const at = row.index! + index;
    return {
      figures: group.replace(/[ (]/g, ''),
      at,
      end: at + group.length,
      isBound: /[-)]/.test(row[0].charAt(index + group.length)),
    };
  });

/**
 * The codes of the eight big cities are often written without their nought. Two of them may begin a mobile number, which
 * a nought does no harm.
 */
const CITY = /^(?:(?:11|20|22|33|40|44|79|80) [2-7]\d{3} ?\d{4}|(?:79|80)[2-46]\d{7})$/;

/** What can be dialled from anywhere, by its figures; only the longest toll-free numbers need their groups. */
const WHOLE = [
  // A mobile number, or a landline with its code.
  /^(?:(?:(?:\+|00)910?|0)[1-9]|(?:910?)?[6-9])\d{9}$|^91 (?:11|20|22|33|40|44)(?: ?\d){8}$/,
  /^18(?:00\d{6,7}|60\d{7})$|^1800 \d{3} \d{3} ?\d{3}$/,
  // Abroad. Where most people's relatives live the length is known, so that nothing behind is taken along.
  /^(?:\+|00)(?:1[2-9]\d{9}|440?\d{10}|(?:61|966)\d{9}|971\d{8,9}|(?:65|965|968|973|974)\d{8})$/,
  /^(?:\+|00)(?!1|44|61|65|91|96[568]|97[134]|[7-9]\d{9}$)[2-9]\d{7,14}$/,
];

/** Groups that make up such figures by chance. */
const CHANCE = [
  // A lone figure at either end, and a house before a landline.
  /^[2-9] | \d$|^0(?!11|20|22|33|40|44)[1-5]\d /,
  // A whole number that begins with 91, as if that were the country's code, and an age or an hour behind it.
  /^\+?91(?! ?\d\d(?: \d\d){4}$)(?: ?\d){8} /,
  // The end of "560 004" or "9.00 9.45", as if it called abroad. Only America's code has one figure.
  /^00 ?[2-9] /,
  // An age or an hour behind a number from abroad.
  /^(?:\+|00)(?!91).*\d{4} \d\d$/,
];

/** Groups that may as well be two things. */
const UNCLEAR = [
  // An age or a fee before a landline, and an hour after one.
  /^(?:[6-8]\d [2-7]\d{3} ?\d{4}|[67]\d{3} ?\d{4} \d\d|[6-8]\d\d [2-6]\d{6})$/,
  // A smaller city's code without its nought, or a house: "172 2741234".
  /^1(?!39|81)[2-9]\d [2-7]\d\d ?\d{4}$/,
  // A number from abroad without its plus, and a house that looks like America's code.
  /^(?:1 (?!8[06]0)\d{3} \d{3} \d{4}|44 7\d{3} ?\d{3} ?\d{3}|65 [689]\d{3} ?\d{4}|001 [6-9]\d\d ?\d{3} ?\d{4})$/,
];

/** Without its code, but neither two years nor a date of birth. */
const LANDLINE = /^(?!20\d\d 20|\d{3} 0|[23]\d(?:0[1-9]|1[0-2]) ?(?:19\d|20[0-2])\d)[2-7]\d{2,3} ?\d{4}$/;
/** But no price and no hour: "A call is 1500", "Our call is at 1130." */
const SHORT = /^(?:1\d\d|(?!1[0-8](?:00|15|30|45)|1900)1\d{3}|1[45]\d{3}|15526\d)$/;

/** A number as it is mostly written. No longer reading beats it, as that would take an age, an hour or a house along. */
const USUAL = /^\+|^18[06]0|^(?:(?:0|91|00\d\d+) )?(?:\d{10}|\d{5} \d{5})$|^001 \d{10}$/;

interface Reading {
  kind: Kind | 'unclear';
  groups: Group[];
  dialled: string;
  weight: number;
}

function readAsOne(groups: Group[]): Reading | undefined {
  const grouped = groups.map(({ figures }) => figures).join(' ');
  const figures = grouped.replaceAll(' ', '');
  const matches = (shape: RegExp) => shape.test(grouped);
  const as = (kind: Reading['kind'], weight: number, dialled = figures) => ({ kind, groups, dialled, weight });

  const weight = figures.length * 10 + (matches(USUAL) ? 1000 : 0);
  // An hour behind it makes a mobile number of its end.
  if (matches(CITY)) return as('whole', weight + 1, `0${figures}`);
  // "001-732-555-0134" is no house's.
  const isAbroad = groups[0]!.isBound && grouped.startsWith('001 ') && groups.length === 4;
  if (!isAbroad && UNCLEAR.some(matches)) return as('unclear', weight);
  if (WHOLE.some((shape) => shape.test(figures) || shape.test(grouped)) && !CHANCE.some(matches)) {
    const dialled = figures.replace(/^91(?=0?\d{10}$)/, '+91').replace(/^(\+|00)(91|44)0/, '$1$2');
    return as('whole', weight, dialled);
  }
  if (matches(LANDLINE)) return as('landline', figures.length);
  return matches(SHORT) ? as('short', figures.length) : undefined;
}

/** "08272-264007": a landline's code does not end the number before it. */
const isLandline = (code: Group, rest?: Group) =>
  code.isBound && /^0[1-9]\d{1,3}$/.test(code.figures) && code.figures.length + (rest?.figures.length ?? 0) === 11;

/** More than this are in no number. */
const MOST_GROUPS = 8;

/** The heaviest readings of a row that fit beside each other. Of two that weigh the same, neither holds. */
function readRow(row: Group[]): Reading[] {
  /** Those of what begins at each group, found from the last to the first. */
  const best: { weight: number; readings: Reading[] }[] = [];
  best[row.length] = { weight: 0, readings: [] };
  for (let from = row.length - 1; from >= 0; from--) {
    best[from] = best[from + 1]!;
    for (let to = from + 1; to <= Math.min(row.length, from + MOST_GROUPS); to++) {
      const cutsLandline = to - from > 1 && isLandline(row[to - 1]!, row[to]);
      const reading = cutsLandline ? undefined : readAsOne(row.slice(from, to));
      if (!reading) continue;
      const weight = reading.weight + best[to]!.weight;
      if (weight > best[from]!.weight) best[from] = { weight, readings: [reading, ...best[to]!.readings] };
      else if (weight === best[from]!.weight) best[from] = { weight, readings: [] };
    }
  }
  return best[0]!.readings;
}

function numbersInRow(row: Group[]): FoundNumber[] {
  const readings = readRow(row);
  const taken = readings.flatMap(({ kind, groups }) => (kind === 'unclear' ? [] : groups));
  const longestLeft = Math.max(0, ...row.map((group) => (taken.includes(group) ? 0 : group.figures.length)));
  return readings.flatMap(({ kind, dialled, groups }) => {
    // Beside other figures all but a whole number may be a piece of something longer.
    const isPiece = kind !== 'whole' && longestLeft > (dialled.length === 7 ? 0 : 2);
    if (kind === 'unclear' || isPiece) return [];
    return [{ kind, dialled, at: groups[0]!.at, end: groups.at(-1)!.end }];
  });
}

/** All phone numbers in a text, in their order. */
export function numbersIn(words: string): NumberInWords[] {
  if (!hasFigures(words)) return [];
  const text = withoutOtherFigures(inOneWay(words));
  return [...text.matchAll(ROW)]
    .flatMap((row) => numbersInRow(groupsOf(row)))
    .map((number) => ({ ...number, before: text.slice(0, number.at), after: text.slice(number.end) }));
}
