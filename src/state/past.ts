import type { Lineage } from './application';
import { shortly } from './fingerprint';

/** The changes that led to how a part looks, the latest first. It tells whose value is the newer one, without clocks. */
export type Past = readonly string[];

/** More changes of one part than a phone is likely to miss. */
const KEPT = 30;

/** Earlier versions of the app kept no past, so a part is known by its look there. */
export const pastOf = ({ past, marks }: Pick<Lineage, 'past' | 'marks'>, name: string): Past =>
  past[name] ?? (marks[name] ? [shortly(marks[name])] : []);

/** A change of this app, which the upload of that version makes known. */
export const withChange = (past: Past, mark: string | undefined, version: number): Past =>
  [shortly([version, mark]), ...past].slice(0, KEPT);

/** Another client does not name its changes. They are known by what they led to, and by the backup that held them. */
export const withGuestsChange = (past: Past, mark: string | undefined, version: number): Past => [
  `*${shortly(mark)}.${version}`,
  ...past,
];

/** Whether another client made the last change, and told of it in an earlier backup than this one. */
export const isGuestsBefore = ([last]: Past, version: number): boolean =>
  !!last?.startsWith('*') && Number(last.split('.')[1]) < version;

const idOf = (change: string) => change.split('.')[0];

/** Whether one past holds the last change of another. */
export const knows = (past: Past, [last]: Past): boolean =>
  !!last && past.some((change) => idOf(change) === idOf(last));

export const joinPasts = (leading: Past, other: Past): Past =>
  [...leading, ...other.filter((change) => !knows(leading, [change]))].slice(0, KEPT);

/** By the names of their parts; most parts of a tree have none. */
export const pastsFrom = (pasts: readonly (readonly [string, Past])[]): Lineage['past'] =>
  Object.fromEntries(pasts.filter(([, past]) => past.length > 0));
