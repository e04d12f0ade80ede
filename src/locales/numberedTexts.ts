import { LocaleLookup, type LocaleKey } from './index';

type NumberAfter<Prefix extends string, Key = LocaleKey> = Key extends `${Prefix}${infer Number extends number}`
  ? Number
  : never;

/** The numbers for which such texts exist, for tables that name texts by their number. */
export type NumberOf<Texts extends (number: never) => string> = Parameters<Texts>[0];

/** The texts of one screen or table, whose keys differ only in the number at their end. */
export const numberedTexts =
  <const Prefix extends string>(prefix: Prefix) =>
  (number: NumberAfter<Prefix>): string =>
    LocaleLookup(`${prefix}${number}` as LocaleKey);
