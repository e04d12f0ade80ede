import { namedRecords } from './merging/records';
import { sliceFromRows } from './slice';

export type LetterType = 'reflective' | 'challenging';

/** A letter in one language. */
export interface LetterContent {
  language: string;
  id: string | number;
  createdOn: string;
  type?: string | null;
  /** Without one, the letter is not written in this language yet. */
  heading?: string | null;
  text?: string | null;
  audioLink?: string | null;
  audioText?: string | null;
}

export interface LetterRecord {
  /** A `LetterType`, or a kind that only a later app knows. */
  type: string;
  content: LetterContent[];
}

interface LettersState {
  response: LetterRecord[];
  /** Letters that the person has opened. */
  lettersRead: Pick<LetterContent, 'id'>[];
  /** For other apps. */
  success: boolean;
}

/** The backend's reply; a failed fetch gives none, or one without letters. */
type LettersReply = { response?: LetterRecord[] } | null;

export const initialLetterState: LettersState = { response: [], lettersRead: [], success: true };

export const letters = sliceFromRows(
  initialLetterState,
  [
    {
      type: 'MY_LETTER_SET_DATA',
      creator: 'setLetterState',
      fields: ['data'],
      change: (slice: LettersState, reply: LettersReply) =>
        Array.isArray(reply?.response) ? { ...slice, response: reply.response } : slice,
      synced: true,
    },
    {
      type: 'MY_LETTERS_READ_SET_DATA',
      creator: 'setLetterReadState',
      fields: ['data'],
      change: (slice: LettersState, letter: Pick<LetterContent, 'id'>) => ({
        ...slice,
        lettersRead: [...slice.lettersRead, letter],
      }),
    },
  ],
  [namedRecords('lettersRead', 'id')],
);

export const { setLetterState, setLetterReadState } = letters.creators;
