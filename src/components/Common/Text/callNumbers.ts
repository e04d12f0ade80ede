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

/** A text with its helpline numbers set apart, so that they can be called from wherever they stand. */
export const splitAtNumbers = (words: string): CallRun[] =>
  words
    .split(NUMBERS)
    .map((text, at) => (at % 2 ? { text, call: callAddress(text) } : { text }))
    .filter(({ text }) => text);
