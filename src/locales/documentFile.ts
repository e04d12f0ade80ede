import { GetCurrentLocale } from './index';

/** The file of a document in the reader's language. All but the English one carry the language in their names. */
export const documentFile = (name: string): string =>
  `${name}${{ kn: '.kn', hi: '.hi' }[GetCurrentLocale()] ?? ''}.pdf`;
