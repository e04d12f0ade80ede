/*
 * Loads a member's own record and conversation list side by side and presents them as one state,
 * from which callers ask the status for a conversation type. statusLine then turns such a status
 * into the words to show.
 */
import type { ConversationType } from '@/backend/protocol';
import { maxWord } from '@/locales/placeholders';
import { getConversationsListFromServer, getOwnRecord } from '../Client/calls';
import { sessionStatus, type SessionStatus } from '../Client/status';
import { fresh, useLoaded } from '../Client/useLoaded';
import { sessionData, statusText } from '../texts';

export type Sessions = ReturnType<typeof useSessions>;

/** A member's record and conversations. An old list offers nothing new: a conversation may have begun since. */
export function useSessions() {
  const user = useLoaded(getOwnRecord, undefined);
  const list = useLoaded(getConversationsListFromServer, undefined);
  return {
    user: user.value,
    conversations: list.value,
    // Status is worked out from the fresh values, while user and conversations above also hand out
    // older ones for display.
    statusOf: (type: ConversationType) => sessionStatus(type, fresh(user), fresh(list)),
    isLoading: user.isLoading || list.isLoading,
    failed: user.failed ?? list.failed,
    reload() {
      user.reload();
      list.reload();
    },
  };
}

/**
 * An unknown status reads differently while loading (text 3) and afterwards (text 7). One free
 * slot has its own sentence; with 3 slots, maxWord puts the 3 into text 6.
 */
export function statusLine(status: SessionStatus, { isLoading }: Sessions): string {
  switch (status.is) {
    case 'unknown':
      return statusText(isLoading ? 3 : 7);
    case 'locked':
      return sessionData(6);
    case 'inProgress':
      return statusText(2);
    case 'free':
      return status.slots === 1 ? statusText(5) : maxWord(statusText(6), status.slots);
    case 'usedUp':
      return statusText(4);
  }
}
