import { type TablePage, type Texts, readMainTable, readOlderTable, readPages } from './readTable';

/** Both tables of one language. A text that the two lookups share stands in the main table alone. */
export interface LanguageTables {
  /** At first, only the texts that the code of the start can ask for. `tools/texts.ts` finds out which they are. */
  main: Texts;
  older: Texts;
  /** Puts all other texts within reach of `main`. */
  addFeatures: () => Promise<void>;
}

const read = (main: string, older: string, loadPages: () => Promise<{ pages: TablePage[] }>): LanguageTables => {
  const start = readMainTable(main);
  let features: Texts | undefined;
  return {
    main: { get: (key) => start.get(key) ?? features?.get(key) },
    older: readOlderTable(older),
    addFeatures: async () => {
      if (features) return;
      const [{ pages }, routes] = await Promise.all([loadPages(), import('./vignetteRoutes')]);
      const written = readPages(pages);
      features = { get: (key) => written.get(key) ?? written.get(routes.writtenVignetteKeys.get(key) ?? '') };
    },
  };
};

// Each of these is a script of its own in the browser; on phones all lie in the one bundle, and none runs unasked.
const english = once(async () => {
  const { translation, english_csv_data } = await import('./generated/en-in');
  return read(translation, english_csv_data, () => import('./generated/en-in.features'));
});
const hindi = once(async () => {
  const { translation, hindi_csv_data } = await import('./generated/hi');
  return read(translation, hindi_csv_data, () => import('./generated/hi.features'));
});
const kannada = once(async () => {
  const { translation, kannada_csv_data } = await import('./generated/kn');
  return read(translation, kannada_csv_data, () => import('./generated/kn.features'));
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

/** The same languages, or a screen would mix two of them. */
export const olderTables = (locale: string): Promise<LanguageTables> => (mainTables[locale] ?? english)();

function once<T>(load: () => Promise<T>): () => Promise<T> {
  let loaded: Promise<T> | undefined;
  return () => (loaded ??= load());
}
