/*
 * Works out from a conversation, and from the member's record, what each side may do next and what
 * a screen should say of it. Nothing is stored or changed here: the answers follow from the
 * arguments alone, apart from the clock that timeLeft reads by default. In the functions that
 * choose a case the order of the checks is the rule, as the first that fits decides.
 */
import {
  ConversationTypes,
  MESSAGE_LIMIT,
  type Conversation,
  type ConversationType,
  type ConversationWithMessages,
} from '@/backend/protocol';
import type { ConversationSeen, UserInfo } from '@/state';

export const isNote = ({ type }: Pick<Conversation, 'type'>): boolean => type === ConversationTypes.TEXT_ONLY;

export const needsReply = ({ isActive, isPending }: Conversation): boolean => isActive && isPending;

/** Newest first. */
export const openConversations = (type: ConversationType, conversations: readonly Conversation[]): Conversation[] =>
  conversations.filter((one) => one.type === type && one.isActive).reverse();

/** Stands until the reply has been on the screen, however old it is. */
export const hasNewReply = ({ id, isPending, updatedDate }: Conversation, seen: readonly ConversationSeen[]): boolean =>
  !isPending && !seen.some((one) => one.id === id && Date.parse(one.timeofUpdate) >= Date.parse(updatedDate));

export type SessionStatus = { is: 'unknown' | 'locked' | 'usedUp' | 'inProgress' } | { is: 'free'; slots: number };

/** Whether a member may begin a conversation of this kind. Nothing is offered on half of the facts. */
export function sessionStatus(
  type: ConversationType,
  user: Partial<UserInfo> | undefined,
  conversations: readonly Conversation[] | undefined,
): SessionStatus {
  const slots = isNote({ type }) ? user?.textSlots : user?.audioSlots;
  // Zero slots is a known fact and goes on to usedUp; only a missing number stops here.
  if (typeof slots !== 'number' || !conversations) return { is: 'unknown' };
  // Comes before the search for an open conversation, so a lock hides even one in progress. Notes
  // are never locked.
  if (!isNote({ type }) && user?.totalPC === 0) return { is: 'locked' };
  // Asked before the slots are counted: whoever has used the last one sees it in progress, not
  // used up.
  if (openConversations(type, conversations).some(({ therapist }) => therapist)) return { is: 'inProgress' };
  return slots > 0 ? { is: 'free', slots } : { is: 'usedUp' };
}

/** Newest first. */
export const completedSessions = (conversations: readonly Conversation[]): Conversation[] =>
  conversations
    .filter(({ isActive, therapist }) => !isActive && therapist)
    .sort((one, other) => Date.parse(other.updatedDate) - Date.parse(one.updatedDate));

type MemberTurn = 'write' | 'wait' | 'closed' | 'capReached';

export function memberTurn(conversation: ConversationWithMessages, isStudyUser: boolean): MemberTurn {
  const { isActive, messages, messageCapReached } = conversation;
  // Has to come first, or a study user's notes would be open for writing past the cap.
  if (messageCapReached) return 'capReached';
  // Neither turns nor the limit nor a closed conversation hold these back.
  if (isStudyUser && isNote(conversation)) return 'write';
  if (!isActive || messages.length >= MESSAGE_LIMIT) return 'closed';
  // The member begins and the two take turns, so at 0 or 2 messages it is her turn, and at 1 or 3
  // the therapist's.
  return messages.length % 2 === 0 ? 'write' : 'wait';
}

type TherapistTurn = 'reply' | 'oneMore' | 'lastReply' | 'closed';

export function therapistTurn(conversation: ConversationWithMessages): TherapistTurn {
  // A pending conversation counts only while it is active, but a note of a car conversation can be
  // answered even when closed.
  if (needsReply(conversation) || (conversation.isCarConversation && isNote(conversation))) return 'reply';
  if (!conversation.isActive) return 'closed';
  return conversation.messages.length < MESSAGE_LIMIT ? 'oneMore' : 'lastReply';
}

/** Minutes are told only when it gets close; a time that has passed, or was never set, is not told. */
export function timeLeft(expiringOn: string | null, now = Date.now()): string | undefined {
  const minutes = (Date.parse(expiringOn ?? '') - now) / 60_000;
  // A missing date parses to NaN, which fails every comparison, so asking for not above zero
  // catches it where a test for zero or less would not.
  if (!(minutes > 0)) return undefined;
  const hours = Math.floor(minutes / 60);
  // 90 minutes gives 1h 30m, and 150 gives 2h.
  return hours < 2 ? `${hours}h ${Math.floor(minutes % 60)}m` : `${hours}h`;
}
