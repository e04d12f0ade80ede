import { type TextMap, readMainTable, readOlderTable } from './readTable';
import { writtenVignetteKeys } from './vignetteRoutes';

/** Both tables of one language. A text that the two lookups share stands in the main table alone. */
export interface LanguageTables {
  main: TextMap;
  older: TextMap;
}

const read = (main: string, older: string): LanguageTables => ({
  // The routes are laid out when one of them is walked, not whenever the app opens.
  main: readMainTable(main, (key) => writtenVignetteKeys.get(key)),
  older: readOlderTable(older),
});

// Each language is a piece of its own in the browser; on phones all three lie in the one bundle.
const english = once(async () => {
  const { translation, english_csv_data } = await import('./generated/en-in');
  return read(translation, english_csv_data);
});
const hindi = once(async () => {
  const { translation, hindi_csv_data } = await import('./generated/hi');
  return read(translation, hindi_csv_data);
});
const kannada = once(async () => {
  const { translation, kannada_csv_data } = await import('./generated/kn');
  return read(translation, kannada_csv_data);
});

/** Nine languages have no texts of their own yet and show the English ones. */
export const mainTables: Record<string, () => Promise<LanguageTables>> = {
  'en-in': english,
  as: english,
  bn: english,
  gu: english,
  hi: hindi,
  kn: kannada,
  ml: english,
  mr: english,
  or: english,
  pa: english,
  ta: english,
  te: english,
};

export function olderTables(locale: string): Promise<LanguageTables> {
  if (locale === 'en-in') return english();
  return locale === 'kn' ? kannada() : hindi();
}

function once<T>(load: () => Promise<T>): () => Promise<T> {
  let loaded: Promise<T> | undefined;
  return () => (loaded ??= load());
}
