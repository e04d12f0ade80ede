import { useEffect, useEffectEvent } from 'react';
import type { ConversationMessage } from '@/backend/protocol';
import { Translation } from '@/locales';
import { logError } from '@/platform/crashLog';
import { newKey } from '@/platform/newKey';
import { showAlert } from '@/state/alerts';
import { noteSending } from '@/state/unsent';
import { remedy } from '../texts';
import {
  isWritten,
  outbox,
  showsIn,
  tellArrival,
  threadOf,
  useOutbox,
  watchArrivals,
  type Address,
  type Unsent,
} from './outbox';
import { useOwnReport } from './report';
import { sendMessage } from './send';

interface Options extends Address {
  /** What the writer has before them. */
  messages?: readonly ConversationMessage[];
  onSent: (conversationId: string) => void;
  onNotSent?: (reason: string) => void;
}

const notSent = {
  text: 'components_ProfessionalConnect_UserSide_NoteSharingUtilities_NoteSharingUtilities_2',
  audio: 'components_ProfessionalConnect_UserSide_AudioSharingUtilities_AudioSharingUtilities_7',
} as const;

export type Outgoing = ReturnType<typeof useOutgoing>;

/** The message that a screen writes or records, from its first word until it has arrived. */
export function useOutgoing({ messages, onSent, onNotSent, ...address }: Options) {
  const { type, isTherapistMode } = address;
  const [box, waiting] = useOutbox((all) => all);
  const thread = threadOf(address);
  const unsent = waiting[thread];
  const isSending = unsent?.percent !== undefined;
  const ownReport = useOwnReport();
  const report = isTherapistMode ? undefined : ownReport;

  const compare = useEffectEvent(() => {
    if (messages && unsent && !isSending && showsIn(messages, unsent, address)) box.put(thread, undefined);
  });
  useEffect(() => compare(), [messages, waiting]);

  const hear = useEffectEvent(onSent);
  useEffect(() => watchArrivals((arrival) => arrival.thread === thread && hear(arrival.conversationId)), [thread]);

  const write = (change: Pick<Unsent, 'text' | 'recording' | 'withReport'>) => {
    const before = box.waiting[thread];
    const { percent, text, recording, withReport } = { ...before, ...change };
    if (percent !== undefined) return;
    const isEmpty = !text && !recording && !withReport;
    // The same words may have arrived at an earlier try. Another recording can't have.
    const after = recording === before?.recording ? before?.after : undefined;
    box.put(thread, isEmpty ? undefined : { key: newKey(), text, recording, withReport, after });
  };

  async function send(): Promise<void> {
    const held = box.waiting[thread];
    if (!held || !isWritten(held) || held.percent !== undefined) return;
    box.put(thread, { ...held, percent: 0 });
    const seen = messages?.length ?? Infinity;
    const sent = await sendMessage(box, address, seen, held.withReport ? report : undefined).catch((error: unknown) => {
      logError(error);
      return { ok: false, reason: 'failed' } as const;
    });
    const left = box.waiting[thread];
    if (left) box.put(thread, { ...left, percent: undefined });
    if (box !== outbox.get()) return;
    if (sent.ok) return tellArrival({ thread, conversationId: sent.conversationId });
    if (sent.reason === 'unread') {
      showAlert({ title: Translation('connect_new_message'), message: left && Translation('connect_look_first') });
    } else {
      const whereItIs = Translation((await box.isKept) ? 'connect_still_here' : 'connect_here_for_now');
      const advice = sent.reason === 'noTherapist' ? Translation('connect_no_therapist') : remedy(sent.reason);
      showAlert({ title: Translation(notSent[type]), message: `${whereItIs} ${advice}` });
    }
    onNotSent?.(sent.reason);
  }

  return {
    unsent: isWritten(unsent) ? unsent : undefined,
    isSending,
    write,
    discard: () => isSending || box.put(thread, undefined),
    send: () => noteSending(send()),
    /** The one that could go along. */
    report,
    isAttached: unsent?.withReport ?? false,
    attach: (withReport: boolean) => write({ withReport }),
  };
}
