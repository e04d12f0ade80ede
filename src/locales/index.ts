import { getDeviceLocale } from '@/platform/device';
import { storage } from '@/platform/storage';

import type { LocaleKey as WrittenKey } from './generated/keys';
import { type LanguageTables, mainTables, olderTables } from './tables';
import type { VignetteTextKey } from './vignetteRoutes';

export type LocaleKey = WrittenKey | VignetteTextKey;

const STORED_LOCALE = 'APP_LANG_KEY';
const DEVICE_DEFAULTS: Record<string, string> = { en_IN: 'en-in', hi_IN: 'hi', kn_IN: 'kn' };
const deviceDefault = () => DEVICE_DEFAULTS[getDeviceLocale()] ?? 'en-in';

let currentLocale = deviceDefault();
let mainTexts: LanguageTables | undefined;
let olderTexts: LanguageTables | undefined;

/** Must have called back before anything loads that looks up a text: most texts are read only once. */
export function SetupAppLocale(ready: () => void, failed?: (error: unknown) => void): void {
  void storage
    .get(STORED_LOCALE)
    .catch(() => null)
    .then(async (stored) => {
      currentLocale = stored || deviceDefault();
      mainTexts = await mainTables[currentLocale]?.();
      await translate(currentLocale);
    })
    .then(ready, failed);
}

/** The start has only the texts that its own code can ask for. Whatever loads a feature's code waits for this first. */
export async function loadFeatureTexts(): Promise<void> {
  await Promise.all([...new Set([mainTexts, olderTexts])].map(async (texts) => texts?.addFeatures()));
}

/**
 * The texts stay those of the old language until the app restarts, which is the callback's task.
 * A failed write rejects and leaves the language as it was, so that it can be chosen again.
 */
export async function SaveNewLocale(locale: string, saved: () => void): Promise<void> {
  if (locale === currentLocale) return;
  const previous = currentLocale;
  currentLocale = locale;
  try {
    await storage.set(STORED_LOCALE, locale);
  } catch (error) {
    currentLocale = previous;
    throw error;
  }
  saved();
}

export function GetCurrentLocale(): string {
  return currentLocale;
}

/** The language that the texts are in, and so the one to write dates in: English for a locale without texts of its own. */
export function languageShown(): string {
  const tables = mainTables[currentLocale];
  return tables && tables !== mainTables['en-in'] ? currentLocale : 'en-in';
}

export function LocaleLookup(key: LocaleKey): string {
  return mainTexts?.main.get(key) ?? `Fail: ${key}`;
}

/** Puts the older texts of a language in force. */
export async function translate(locale: string): Promise<void> {
  olderTexts = await olderTables(locale);
}

export function Translation(key: LocaleKey): string {
  return olderTexts?.older.get(key) ?? olderTexts?.main.get(key) ?? '';
}
