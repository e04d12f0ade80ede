/*
 * Defines the call that fetches the letters and checks the shape of the reply before it is taken.
 */
import { defineCall } from '@/backend/defineCall';
import { paths } from '@/backend/protocol';
import { isId, isText, listOf, maybe, recordOf, shaped } from '@/backend/shapes';
import type { LetterContent, LetterRecord } from '@/state';

/**
 * Language, id and creation date are required of each version; the other fields may be absent.
 */
const isContent = recordOf<LetterContent>({
  language: isText,
  id: isId,
  createdOn: isText,
  type: maybe(isText),
  heading: maybe(isText),
  text: maybe(isText),
  audioLink: maybe(isText),
  audioText: maybe(isText),
});

/**
 * The type is required here, as the list sorts records by it.
 */
const isLetter = recordOf<LetterRecord>({ type: isText, content: listOf(isContent) });
const isReply = recordOf({ response: listOf(isLetter) });

export const getMyLetters = defineCall({
  method: 'GET',
  path: paths.letters,
  take: shaped(isReply),
  alert: 'components_MyLetters_MyLetterUtilities_1',
});
