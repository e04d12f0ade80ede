import { numbersIn, withOurFigures, type FoundNumber } from './readNumbers';

/** The emergency number and Tele-MANAS, which takes calls about mental health at any hour. */
export const EMERGENCY = '112';
export const TELE_MANAS = '14416';

/** The only numbers that a text may name: each works in the whole country and was checked against public sources. */
export const HELPLINES = [EMERGENCY, TELE_MANAS, '1800-891-4416', '181', '1098', '14567', '14446'];

/** Splits a text so that every second part is a helpline. The end of a longer number is none. */
export const HELPLINE = new RegExp(`(?<!\\d[ -]?)(${HELPLINES.join('|')})(?![ -]?\\d)`);

export const callAddress = (number: string): string => `tel:${withOurFigures(number).replace(/[^\d+]/g, '')}`;

/** The number to call in what somebody noted down as a contact. */
export function numberIn(words: string): FoundNumber | undefined {
  const numbers = numbersIn(words);
  const first = (kind: FoundNumber['kind']) => numbers.find((number) => number.kind === kind);
  return first('whole') ?? first('service') ?? first('landline');
}

/** The same in a letter, where all but a whole number or a known helpline may as well count something. */
export function numberInLetter(words: string): FoundNumber | undefined {
  const numbers = numbersIn(words);
  return numbers.find(({ kind }) => kind === 'whole') ?? numbers.find(({ dialled }) => HELPLINES.includes(dialled));
}
