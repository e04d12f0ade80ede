/*
 * Answers the open call for a word puzzle with a complete HTML page. The query picks the puzzle,
 * the set and the language, but only as keys to look up known values.
 */
import { randomBytes } from 'node:crypto';

import { WORD_SEARCH_PATH, WORD_SEARCH_SET, wordSearchIds, type WordSearchName } from '../../../src/backend/wordSearch';
import { Refusal, type Feature } from '../../http/calls';
import { wordSearchPage } from './page';
import { wordings } from './words';

const names = Object.keys(wordSearchIds) as WordSearchName[];

/** The two puzzles about labels. The page has one form only, the compact one for a frame. */
export const wordSearch: Feature = {
  routes: [
    {
      method: 'GET',
      path: WORD_SEARCH_PATH,
      open: true,
      answer({ url: { searchParams: query } }) {
        const name = names.find((one) => wordSearchIds[one] === query.get('id'));
        // An unknown puzzle or set is refused, while an unknown language falls back to 'en-in'
        // below.
        if (!name || query.get('set') !== WORD_SEARCH_SET) throw new Refusal(404, 'There is no such puzzle');
        const asked = Object.entries(wordings).find(([language]) => language === query.get('lang'));
        const [language, wording] = asked ?? ['en-in', wordings['en-in']];
        // Made anew for each reply. Header and page must carry the same value, or the browser
        // applies neither the style nor the script.
        const nonce = randomBytes(16).toString('base64');
        return {
          headers: {
            'Content-Type': 'text/html; charset=utf-8',
            'Content-Security-Policy': `default-src 'none'; style-src 'nonce-${nonce}'; script-src 'nonce-${nonce}'; base-uri 'none'`,
          },
          body: wordSearchPage(name, language, wording, nonce),
        };
      },
    },
  ],
};
