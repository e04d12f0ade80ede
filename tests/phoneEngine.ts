/**
 * Built-ins that the app cannot count on in Hermes, the phones' engine: `toSorted`, which it lacks, and what the
 * language gained after 2023, of which it has only a part. Lint forbids the first and the phones' type check the rest.
 */
const UNSAFE = {
  'Array.prototype': 'toSorted',
  Array: 'fromAsync',
  Object: 'groupBy',
  Map: 'groupBy',
  'Map.prototype': 'getOrInsert getOrInsertComputed',
  'Set.prototype': 'union intersection difference symmetricDifference isSubsetOf isSupersetOf isDisjointFrom',
  'String.prototype': 'isWellFormed toWellFormed',
  Promise: 'try withResolvers',
  RegExp: 'escape',
  Error: 'isError',
  Math: 'sumPrecise',
  Uint8Array: 'fromBase64 fromHex',
  'Uint8Array.prototype': 'toBase64 toHex',
  'Object.getPrototypeOf(Object.getPrototypeOf([].keys()))':
    'map filter take drop flatMap reduce toArray forEach some every find',
  Intl: 'DisplayNames DurationFormat ListFormat PluralRules RelativeTimeFormat Segmenter',
  globalThis: 'Temporal',
};

/** A script that takes them away, so that a test trips over them before a person does. */
export const AS_ON_A_PHONE = Object.entries(UNSAFE)
  .flatMap(([owner, names]) => names.split(' ').map((name) => `delete ${owner}.${name};`))
  .join('\n');
