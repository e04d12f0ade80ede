import { namedRecords } from './joins';
import { sliceFromRows } from './slice';

export type LetterType = 'reflective' | 'challenging';

/** A letter in one language. */
export interface LetterContent {
  language: string;
  id: string;
  createdOn: string;
  type: LetterType;
  heading: string;
  text: string;
  audioLink?: string;
  audioText?: string;
}

export interface LetterRecord {
  type: LetterType;
  content: LetterContent[];
}

export interface LettersState {
  response: LetterRecord[];
  /** Letters that the person has opened. */
  lettersRead: { id: string }[];
  success: boolean;
}

/** The backend's reply; a failed fetch gives none, or one without letters. */
export type LettersReply = { response?: LetterRecord[] } | null;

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
      change: (slice: LettersState, letter: { id: string }) => ({
        ...slice,
        lettersRead: [...slice.lettersRead, letter],
      }),
    },
  ],
  [namedRecords('lettersRead', 'id')],
);

export const { types: MyLetterActionTypes, reducer: myLetterReducer } = letters;
export const { setLetterState, setLetterReadState } = letters.creators;
