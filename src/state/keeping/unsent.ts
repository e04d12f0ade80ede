import { noteFailure } from '@/platform/debugLog';
import { heldStorage } from '@/platform/heldStorage';
import { createQueue } from '@/platform/queue';
import { findRecording } from '@/platform/recordedFile';
import type { Recording } from '@/platform/recorder';

import { isRecord, parseJson } from '../layOver';

/** A message to or from a therapist that has not arrived yet. */
export interface UnsentMessage {
  /** New with every change, and the same for every try at sending. */
  key: string;
  text?: string;
  recording?: Recording;
  /** The Self Discovery report is to go along. */
  withReport?: boolean;
  /**
   * How many messages its conversation had when it was last tried; for a first message, how many conversations of its
   * kind there were. Later ones may hold it, though no answer came.
   */
  after?: number;
}

let allSent: Promise<void> = Promise.resolve();

/** For every message as it goes off: whoever signs out waits until it has arrived or failed. */
export function noteSending(sending: Promise<void>): void {
  allSent = Promise.allSettled([allSent, sending]).then(() => {});
}

export const messagesSent = (): Promise<void> => allSent;

type Entries = (readonly [slot: string, message: UnsentMessage])[];

/**
 * Beside the tree and not in it, as the tree goes to the backend: these leave the phone only when they are sent. A
 * sign-out leaves them where they are, and whoever signs in next reads only their own.
 */
const keyOf = (owner: string) => `unsent.${owner}`;

const inTurn = createQueue();

async function read(owner: string): Promise<Entries> {
  const stored = parseJson(await heldStorage.get(keyOf(owner)));
  return Object.entries(isRecord(stored) ? stored : {}).filter(([, message]) => isRecord(message)) as Entries;
}

/** Without the recordings whose files the phone has cleared away. */
export const findUnsent = (owner: string): Promise<Entries> =>
  inTurn(async () => {
    const found: Entries = [];
    for (const [slot, { recording, ...message }] of await read(owner)) {
      const address = recording && (await findRecording(recording.address));
      if (!recording) found.push([slot, message]);
      else if (address) found.push([slot, { ...message, recording: { ...recording, address } }]);
    }
    return found;
  });

/** Whether they will outlast the app. */
export const isUnsentKept = (owner: string): boolean => !heldStorage.isOnlyHeld(keyOf(owner));

/** Says the same of what it keeps. */
export const keepUnsent = (owner: string, entries: Entries): Promise<boolean> =>
  inTurn(async () => {
    const key = keyOf(owner);
    if (entries.length > 0) await heldStorage.set(key, JSON.stringify(Object.fromEntries(entries)));
    // A full phone refuses to remove anything. What it can't write is tried again.
    else await heldStorage.remove(key).catch(() => heldStorage.set(key, '{}'));
    return isUnsentKept(owner);
  }).catch((error: unknown) => {
    noteFailure('Unsent messages were not written')(error);
    return false;
  });
