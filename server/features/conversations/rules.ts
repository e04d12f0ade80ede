/*
 * Works out from a thread's messages and the clock whose turn it is, when the thread closes and
 * who may still write. Apart from `isReadToEnd` no state is stored, so nothing has to run when a
 * deadline passes. Each thread must hold at least one message, in the order sent.
 */
import { ConversationTypes, MESSAGE_LIMIT } from '../../../src/backend/protocol';
import type { Thread } from './tables';

const HOUR = 60 * 60 * 1000;
const DUE_AFTER = 24 * HOUR;
const CLOSES_AFTER = 48 * HOUR;
const STUDY_NOTE_CAP = 20;

export const lastSentAt = ({ messages }: Thread): number => messages.at(-1)!.sentAt;

export const isPending = ({ messages, memberId }: Thread): boolean => messages.at(-1)!.authorId === memberId;

/** Whoever writes again before the reply has waited since their first note without one. */
export const waitsSince = ({ messages, memberId }: Thread): number =>
  messages[messages.findLastIndex(({ authorId }) => authorId !== memberId) + 1]!.sentAt;

/**
 * While a reply is due, this is its deadline and closes nothing. A first note on Monday at 9:00
 * gives Tuesday at 9:00; a reply on Tuesday at 8:00 moves it to Thursday at 8:00.
 */
export const expiresAt = (thread: Thread): number =>
  isPending(thread) ? waitsSince(thread) + DUE_AFTER : lastSentAt(thread) + CLOSES_AFTER;

/** Whoever waits for a reply is never shut out because the therapist is late. */
export const isActive = (thread: Thread): boolean =>
  isPending(thread) || (!thread.isReadToEnd && Date.now() < expiresAt(thread));

/**
 * Only text threads of the study go without turns. They have a cap on the member's notes instead
 * of a limit on all messages.
 */
const takesTurns = ({ isStudy, type }: Thread): boolean => !isStudy || type !== ConversationTypes.TEXT_ONLY;

export const isFull = (thread: Thread): boolean => takesTurns(thread) && thread.messages.length >= MESSAGE_LIMIT;

export const isCapReached = (thread: Thread): boolean =>
  !takesTurns(thread) &&
  thread.messages.filter(({ authorId }) => authorId === thread.memberId).length >= STUDY_NOTE_CAP;

export function mayWrite(thread: Thread, authorId: string): boolean {
  const isMember = authorId === thread.memberId;
  // Neither turns nor closing count here: the member stops at 20 notes, the therapist has no
  // limit.
  if (!takesTurns(thread)) return !(isMember && isCapReached(thread));
  // The last comparison is the turn: the member writes when nothing is pending, the therapist when
  // something is.
  return isActive(thread) && !isFull(thread) && isPending(thread) !== isMember;
}
