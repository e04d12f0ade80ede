import { useEffect, useState, useSyncExternalStore } from 'react';
import type { ConversationType, ConversationWithMessages } from '@/backend/protocol';
import { noteFailure } from '@/platform/debugLog';
import { discardRecording } from '@/platform/recordedFile';
import { createWatchers } from '@/platform/watchers';
import { createDraft, store } from '@/state';
import { ownerOf } from '@/state/keeping/owner';
import { findUnsent, keepUnsent, type UnsentMessage } from '@/state/keeping/unsent';
import type { Submission } from './calls';

export interface Unsent extends UnsentMessage {
  /** Set while it is on its way. */
  percent?: number;
}

export interface Address extends Pick<Submission, 'conversationId' | 'therapistId'> {
  type: ConversationType;
  isTherapistMode?: boolean;
  /** So many messages of the conversation are before the writer. */
  seen?: number;
}

/** A draft belongs to its conversation. What is to begin one has none yet, and there is one such draft of each kind. */
export const threadOf = ({ conversationId, type }: Pick<Address, 'conversationId' | 'type'>): string =>
  String(conversationId ?? type);

/** A report that was ticked, and nothing more, is no message yet. */
export const isWritten = (unsent?: Unsent): boolean => Boolean(unsent?.text || unsent?.recording);

const { watch, tell } = createWatchers();

/** What one person has written waits here until it shows in its conversation, whichever screens close, and the app too. */
export class Outbox {
  /** By its thread. */
  waiting: Readonly<Record<string, Unsent>> = {};
  private wasOpened = false;
  /** Known once what waited on the phone has been read: before that it must not be written over. */
  private owner?: string;
  /** Whether the phone has written down what waits here now, or it will go with the app. */
  isKept: Promise<boolean> = Promise.resolve(false);
  /** A slow upload may outlast its screen, so whichever screens are open by then are told, and shown where it is. */
  readonly arrivals = createWatchers<[thread: string, conversation: ConversationWithMessages, isUnread: boolean]>();

  open(): void {
    if (this.wasOpened) return;
    this.wasOpened = true;
    const owner = ownerOf(store.getState());
    findUnsent(owner).then((found) => {
      this.waiting = { ...Object.fromEntries(found), ...this.waiting };
      this.owner = owner;
      this.keep();
      tell();
    }, noteFailure('Unsent messages were not read'));
  }

  put(thread: string, unsent: Unsent | undefined): void {
    const { [thread]: before, ...others } = this.waiting;
    if (before?.recording && before.recording !== unsent?.recording) discardRecording(before.recording.address);
    this.waiting = unsent ? { ...others, [thread]: unsent } : others;
    if (!unsent?.percent) this.keep();
    tell();
  }

  /** How far a message has come, wherever it waits by now. Once its writer has changed it, it is another. */
  mark(key: string, news: Pick<Unsent, 'after' | 'percent'> | 'arrived'): void {
    for (const [thread, unsent] of Object.entries(this.waiting))
      if (unsent.key === key) this.put(thread, news === 'arrived' ? undefined : { ...unsent, ...news });
  }

  /** Unless something else waits there: then both stay where they are. Says whether it was moved. */
  move(thread: string, to: string): boolean {
    const { [thread]: unsent, ...others } = this.waiting;
    if (!unsent || others[to]) return false;
    this.waiting = others;
    this.put(to, { ...unsent, after: undefined });
    return true;
  }

  private keep(): void {
    if (this.owner === undefined) return;
    const atRest = Object.entries(this.waiting).map(
      ([name, unsent]) => [name, { ...unsent, percent: undefined }] as const,
    );
    this.isKept = keepUnsent(this.owner, atRest);
  }
}

/** Whoever signs out leaves theirs behind. It still takes what is just being said, and keeps it for them. */
export const outbox = createDraft(() => new Outbox());

export function useOutbox<Found>(find: (waiting: Outbox['waiting']) => Found): [box: Outbox, found: Found] {
  // Held on to, so that what ends after a sign-out cannot reach the next person's.
  const [box] = useState(() => outbox.get());
  useEffect(() => box.open(), [box]);
  return [box, useSyncExternalStore(watch, () => find(box.waiting))];
}

/** Whether anything waits in one of these threads that is not on its way. */
export const useIsUnsent = (threads: readonly string[]): boolean =>
  useOutbox((waiting) =>
    threads.some((thread) => isWritten(waiting[thread]) && waiting[thread]?.percent === undefined),
  )[1];
