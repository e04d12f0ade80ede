import { countsSomething, isAlone, isCalled, isLabelled } from './aroundNumbers';
import { numbersIn, withOurFigures, type FoundNumber } from './readNumbers';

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

export const callAddress = (number: string): string => `tel:${withOurFigures(number).replace(/[^\d+]/g, '')}`;

/** Short numbers that are hardly anything else, whatever stands beside them. */
const ONLY_HELPLINES = /^(?:112|14[45](?!00)\d\d|15100|15526\d)$/;

/** The number to call in what somebody noted down as a contact. */
export function numberIn(words: string): FoundNumber | undefined {
  const numbers = numbersIn(words);
  return (
    numbers.find((number) => number.kind === 'whole' || isLabelled(number)) ??
    numbers.find(({ kind }) => kind === 'landline') ??
    numbers.find((number) => isAlone(number) || (ONLY_HELPLINES.test(number.dialled) && !countsSomething(number)))
  );
}

/** The same in a letter, where a landline without its code may as well be a receipt's number. */
export const numberInLetter = (words: string): FoundNumber | undefined =>
  numbersIn(words).find(
    (number) =>
      number.kind === 'whole' ||
      (number.kind === 'short' &&
        !countsSomething(number) &&
        (ONLY_HELPLINES.test(number.dialled) || isCalled(number))),
  );

const known = HELPLINES.map(callAddress);

/** A text with its helpline numbers set apart, so that they can be called from wherever they stand. */
export function splitAtNumbers(words: string): CallRun[] {
  const calls = numbersIn(words).filter(
    (number) => known.includes(callAddress(number.dialled)) && !countsSomething(number),
  );
  const cuts = calls.flatMap(({ at, end }) => [at, end]);
  return [0, ...cuts]
    .map((from, at) => ({
      text: words.slice(from, cuts[at]),
      ...(at % 2 ? { call: callAddress(calls[(at - 1) / 2]!.dialled) } : {}),
    }))
    .filter(({ text }) => text);
}
