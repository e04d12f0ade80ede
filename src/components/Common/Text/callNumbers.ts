/** The emergency number and Tele-MANAS, which takes calls about mental health at any hour. */
export const EMERGENCY = '112';
export const TELE_MANAS = '14416';

/** The only numbers that a text may name: each works in the whole country and was checked against public sources. */
export const HELPLINES = [EMERGENCY, TELE_MANAS, '1800-891-4416', '181', '1098', '14567', '14446'];

const NUMBERS = new RegExp(`(?<![\\d-])(${HELPLINES.join('|')})(?![\\d-])`);

interface CallRun {
  text: string;
  /** The address that calls the number. */
  call?: string;
}

export const callAddress = (number: string): string => `tel:${number.replace(/[^\d+]/g, '')}`;

/** A mobile number, a landline with its code, or a toll-free line. */
const INDIAN = /^(?:(?:\+91|0091|91|0)?[6-9]\d{9}|(?:\+91|0)\d{10}|1800\d{6,7})$/;

/** Devanagari and Kannada figures stand in the same order as ours, from a code that ends in 6. */
const inOurFigures = (words: string) => words.replace(/[०-९೦-೯]/g, (figure) => String((figure.charCodeAt(0) % 16) - 6));

/**
 * The phone number in what somebody wrote, such as "Amma 2: 98450 12345", where other figures may stand beside it.
 * Of several, the first.
 */
export function numberIn(words: string): string | undefined {
  const text = inOurFigures(words).trim();
  const runs = (text.match(/\+?\d(?:[\s().\-–]*\d)*/g) ?? []).map((run) => run.split(/[^\d+]+/));
  // The end of a number from abroad may look like one of ours.
  const atHome = runs.filter((groups) => !/^\+(?!91)/.test(groups.join('')));
  const stretches = atHome.flatMap((groups) =>
    groups.flatMap((_, from) => groups.slice(from).map((_group, more) => groups.slice(from, from + more + 1).join(''))),
  );
  const whole = runs.map((groups) => groups.join(''));
  return (
    stretches.find((number) => INDIAN.test(number)) ??
    // From abroad, or a landline without its code.
    whole.find((number) => /^\+?\d{7,15}$/.test(number)) ??
    whole.find((number) => HELPLINES.includes(number) || (number === text && number.length > 2))
  );
}

/** A text with its helpline numbers set apart, so that they can be called from wherever they stand. */
export const splitAtNumbers = (words: string): CallRun[] =>
  words
    .split(NUMBERS)
    .map((text, at) => (at % 2 ? { text, call: callAddress(text) } : { text }))
    .filter(({ text }) => text);
