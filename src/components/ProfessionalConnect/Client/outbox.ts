import { discardRecording } from '@/platform/recordedFile';
import type { Recording } from '@/platform/recorder';
import { createWatchers } from '@/platform/watchers';
import { createDraft } from '@/state';

/** A message that has not arrived yet. */
export interface Unsent {
  /** New with every change, and the same for every try at sending. */
  key: string;
  text?: string;
  recording?: Recording;
  /** Where it was written; nowhere, if it is to begin a conversation. */
  conversationId?: string;
  /** Set while it is on its way. */
  percent?: number;
}

const { watch, tell } = createWatchers();
export const watchOutbox = watch;

/** What is written waits here, whichever screens are opened and closed, until it arrives or its author signs out. */
class Outbox {
  private readonly slots = new Map<string, Unsent>();
  private isClosed = false;

  get = (slot: string): Unsent | undefined => this.slots.get(slot);

  put(slot: string, unsent: Unsent | undefined): void {
    const before = this.slots.get(slot)?.recording;
    if (before && before !== unsent?.recording) discardRecording(before.address);
    if (unsent && !this.isClosed) this.slots.set(slot, unsent);
    else this.slots.delete(slot);
    // The sign-out itself stops a recording, which then has nobody to wait for.
    if (this.isClosed && unsent?.recording) discardRecording(unsent.recording.address);
    tell();
  }

  close(): void {
    this.isClosed = true;
    for (const slot of this.slots.keys()) this.put(slot, undefined);
  }
}

export const outbox = createDraft(
  () => new Outbox(),
  (left) => left.close(),
);

export const newKey = (): string => Date.now().toString(36) + Math.random().toString(36).slice(2);

interface Arrival {
  slot: string;
  conversationId: string;
}

const waiting = new Set<(arrival: Arrival) => void>();

/** A slow upload may outlast its screen, so whichever screens are open by then are told. */
export const tellArrival = (arrival: Arrival): void => waiting.forEach((hear) => hear(arrival));

export function watchArrivals(hear: (arrival: Arrival) => void): () => void {
  waiting.add(hear);
  return () => void waiting.delete(hear);
}
