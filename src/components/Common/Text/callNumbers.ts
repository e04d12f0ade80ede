import { numbersIn, type FoundNumber } from './readNumbers';

/** The emergency number and Tele-MANAS, which takes calls about mental health at any hour. */
export const EMERGENCY = '112';
export const TELE_MANAS = '14416';

/** The only numbers that a text may name: each works in the whole country and was checked against public sources. */
export const HELPLINES = [EMERGENCY, TELE_MANAS, '1800-891-4416', '181', '1098', '14567', '14446'];

interface CallRun {
  text: string;
  /** The address that calls the number. */
  call?: string;
}

export const callAddress = (number: string): string => `tel:${number.replace(/[^\d+]/g, '')}`;

/** The first, unless it may be a house's and a longer one follows. */
function pick(numbers: FoundNumber[]): FoundNumber | undefined {
  const [first, ...others] = numbers.filter(
    ({ isSure, dialled }) => isSure || dialled.length > 4 || dialled === EMERGENCY,
  );
  return first?.isSure ? first : (others.find(({ dialled }) => dialled.length > 8) ?? first);
}

/** The number to call in what somebody noted down as a contact. */
export const numberIn = (words: string) => pick(numbersIn(words));

/** The same in a letter, where a landline without its code may as well be a receipt's number. */
export const numberInLetter = (words: string) =>
  pick(numbersIn(words).filter(({ isSure, dialled }) => isSure || dialled.length < 7));

const known = HELPLINES.map(callAddress);

/** A text with its helpline numbers set apart, so that they can be called from wherever they stand. */
export function splitAtNumbers(words: string): CallRun[] {
  const calls = numbersIn(words).filter(({ dialled }) => known.includes(callAddress(dialled)));
  const cuts = calls.flatMap(({ at, end }) => [at, end]);
  return [0, ...cuts]
    .map((from, at) => ({
      text: words.slice(from, cuts[at]),
      ...(at % 2 ? { call: callAddress(calls[(at - 1) / 2]!.dialled) } : {}),
    }))
    .filter(({ text }) => text);
}
