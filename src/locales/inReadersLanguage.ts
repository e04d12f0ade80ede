import { GetCurrentLocale } from './index';

/**
 * Of the versions that the backend has of one thing, the one to show: in the reader's language, else in English,
 * else the first. The caller leaves out versions without words beforehand.
 */
export function inReadersLanguage<Version extends { lang: string } | { language: string }>(
  versions: readonly Version[],
): Version | undefined {
  const writtenIn = (locale: string) => versions.find((one) => ('lang' in one ? one.lang : one.language) === locale);
  return writtenIn(GetCurrentLocale()) ?? writtenIn('en-in') ?? versions[0];
}
