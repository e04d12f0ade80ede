import { GetCurrentLocale } from './index';
import type english from './texts/en-in/films.json';

export type CaptionKey = keyof typeof english;

/** The captions stay out of the tables that every start has to read. Other languages show the English ones. */
export const loadFilmCaptions = async (): Promise<Record<CaptionKey, string>> => {
  const locale = GetCurrentLocale();
  if (locale === 'kn') return (await import('./texts/kn/films.json')).default;
  if (locale === 'hi') return (await import('./texts/hi/films.json')).default;
  return (await import('./texts/en-in/films.json')).default;
};
