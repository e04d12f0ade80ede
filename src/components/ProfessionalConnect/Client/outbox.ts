import { noteFailure } from '@/platform/debugLog';
import { discardRecording } from '@/platform/recordedFile';
import { createWatchers } from '@/platform/watchers';
import { createDraft, store } from '@/state';
import { ownerOf } from '@/state/owner';
import { findUnsent, keepUnsent, type UnsentMessage } from '@/state/unsent';

export interface Unsent extends UnsentMessage {
  /** Set while it is on its way. */
  percent?: number;
}

const { watch, tell } = createWatchers();
export const watchOutbox = watch;

/** What one person has written waits here until it arrives, whichever screens close, and the app itself too. */
class Outbox {
  private readonly slots = new Map<string, Unsent>();
  private wasOpened = false;
  /** Known once what waited on the phone has been read: before that it must not be written over. */
  private owner?: string;
  /** Whether the phone has written down what waits here now, or it will go with the app. */
  isKept: Promise<boolean> = Promise.resolve(false);

  open(): void {
    if (this.wasOpened) return;
    this.wasOpened = true;
    const owner = ownerOf(store.getState());
    findUnsent(owner).then((found) => {
      for (const [slot, message] of found) if (!this.slots.has(slot)) this.slots.set(slot, message);
      this.owner = owner;
      this.keep();
      tell();
    }, noteFailure('Unsent messages were not read'));
  }

  get = (slot: string): Unsent | undefined => this.slots.get(slot);

  put(slot: string, unsent: Unsent | undefined): void {
    const before = this.slots.get(slot);
    if (before?.recording && before.recording !== unsent?.recording) discardRecording(before.recording.address);
    if (unsent) this.slots.set(slot, unsent);
    else this.slots.delete(slot);
    if (unsent?.percent === undefined) this.keep();
    tell();
  }

  private keep(): void {
    if (this.owner === undefined) return;
    const atRest = [...this.slots].map(([slot, unsent]) => [slot, { ...unsent, percent: undefined }] as const);
    this.isKept = keepUnsent(this.owner, atRest);
  }
}

/** Whoever signs out leaves theirs behind. It still takes what is just being said, and keeps it for them. */
export const outbox = createDraft(() => new Outbox());

interface Arrival {
  slot: string;
  conversationId: string;
}

/** A slow upload may outlast its screen, so whichever screens are open by then are told. */
export const { watch: watchArrivals, tell: tellArrival } = createWatchers<[arrival: Arrival]>();
