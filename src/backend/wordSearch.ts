/** How the app and the local backend name the two word searches. */
export const WORD_SEARCH_PATH = '/pmm/wordsearch';

export const WORD_SEARCH_SET = '12c1542f2a38b3c398a05c9c99e0739b206e376b11a20b011f4a7ab983392654';

export const wordSearchIds = { negative: '5c1e7a02', positive: 'b84d39f6' } as const;

export type WordSearchName = keyof typeof wordSearchIds;

export const ownWordSearch = (host: string, name: WordSearchName): string =>
  `${host}${WORD_SEARCH_PATH}?id=${wordSearchIds[name]}&set=${WORD_SEARCH_SET}&embed=1&compact=1&maxCols=2&lang={language}`;
