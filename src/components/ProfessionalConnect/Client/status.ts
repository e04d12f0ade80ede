import {
  ConversationTypes,
  MESSAGE_LIMIT,
  type Conversation,
  type ConversationType,
  type ConversationWithMessages,
} from '@/backend/protocol';
import type { UserInfo } from '@/state';

export const isNote = ({ type }: Pick<Conversation, 'type'>): boolean => type === ConversationTypes.TEXT_ONLY;

export const needsReply = ({ isActive, isPending }: Conversation): boolean => isActive && isPending;

export const openConversation = (type: ConversationType, conversations: readonly Conversation[]) =>
  conversations.findLast((one) => one.type === type && one.isActive && one.therapist);

export type SessionStatus =
  | { is: 'unknown' | 'locked' | 'usedUp' }
  | { is: 'inProgress'; conversation: Conversation }
  | { is: 'free'; slots: number };

/** What a member may do next with conversations of one kind. Nothing is offered on half of the facts. */
export function sessionStatus(
  type: ConversationType,
  user: Partial<UserInfo> | undefined,
  conversations: readonly Conversation[] | undefined,
): SessionStatus {
  const slots = isNote({ type }) ? user?.textSlots : user?.audioSlots;
  if (typeof slots !== 'number' || !conversations) return { is: 'unknown' };
  if (!isNote({ type }) && user?.totalPC === 0) return { is: 'locked' };
  const conversation = openConversation(type, conversations);
  if (conversation) return { is: 'inProgress', conversation };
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
  if (messageCapReached) return 'capReached';
  if (isStudyUser && isNote(conversation)) return 'write';
  if (!isActive || messages.length >= MESSAGE_LIMIT) return 'closed';
  return messages.length % 2 === 0 ? 'write' : 'wait';
}

type TherapistTurn = 'reply' | 'oneMore' | 'lastReply' | 'closed';

export function therapistTurn(conversation: ConversationWithMessages): TherapistTurn {
  if (needsReply(conversation) || (conversation.isCarConversation && isNote(conversation))) return 'reply';
  if (!conversation.isActive) return 'closed';
  return conversation.messages.length < MESSAGE_LIMIT ? 'oneMore' : 'lastReply';
}

/** Minutes are told only when it gets close; a time that has passed, or was never set, is not told. */
export function timeLeft(expiringOn: string | null, now = Date.now()): string | undefined {
  const minutes = (Date.parse(expiringOn ?? '') - now) / 60_000;
  if (!(minutes > 0)) return undefined;
  const hours = Math.floor(minutes / 60);
  return hours < 2 ? `${hours}h ${Math.floor(minutes % 60)}m` : `${hours}h`;
}
