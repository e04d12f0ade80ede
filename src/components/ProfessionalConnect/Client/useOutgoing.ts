import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { MESSAGE_KEY, type ConversationMessage } from '@/backend/protocol';
import { Translation } from '@/locales';
import { logError } from '@/platform/crashLog';
import { newKey } from '@/platform/newKey';
import { showAlert } from '@/state/alerts';
import { remedy } from '../texts';
import { outbox, tellArrival, watchArrivals, watchOutbox, type Unsent } from './outbox';
import { useOwnReport } from './report';
import { sendMessage, type Address } from './send';

interface Options extends Address {
  /** What has arrived so far. */
  messages?: readonly ConversationMessage[];
  /** Also when a first message finds that an earlier one has begun the conversation. */
  onSent: (conversationId: string) => void;
  onNotSent?: () => void;
}

const notSent = {
  text: 'components_ProfessionalConnect_UserSide_NoteSharingUtilities_NoteSharingUtilities_2',
  audio: 'components_ProfessionalConnect_UserSide_AudioSharingUtilities_AudioSharingUtilities_7',
} as const;

export type Outgoing = ReturnType<typeof useOutgoing>;

/** The message that a screen writes or records, from its first word until it has arrived. */
export function useOutgoing({ messages, onSent, onNotSent, ...address }: Options) {
  const { type } = address;
  // Held on to, so that what ends after a sign-out cannot reach the next person's.
  const [box] = useState(() => outbox.get());
  useEffect(() => box.open(), [box]);
  // A member has one conversation of a kind at a time: what came too late for the last is there for the next.
  const slot = address.isTherapistMode ? `reply ${address.conversationId}` : type;
  const unsent = useSyncExternalStore(watchOutbox, () => box.get(slot));
  const ownReport = useOwnReport();
  const report = address.isTherapistMode ? undefined : ownReport;
  const [isAttached, setAttached] = useState(false);
  const isSending = unsent?.percent !== undefined;

  // It seemed to fail, but only its answer got lost.
  const hasArrived = unsent && !isSending && messages?.some((message) => message[MESSAGE_KEY] === unsent.key);
  useEffect(() => {
    if (hasArrived) box.put(slot, undefined);
  }, [hasArrived, box, slot]);

  const hear = useEffectEvent((arrivedIn: string) => {
    if ((address.conversationId ?? arrivedIn) === arrivedIn) onSent(arrivedIn);
  });
  useEffect(() => watchArrivals((arrival) => arrival.slot === slot && hear(arrival.conversationId)), [slot]);

  const write = (content: Pick<Unsent, 'text' | 'recording'>) => {
    if (box.get(slot)?.percent !== undefined) return;
    const { text, recording } = content;
    const { conversationId } = address;
    box.put(slot, text || recording ? { key: newKey(), text, recording, conversationId } : undefined);
  };

  async function send(): Promise<void> {
    const held = box.get(slot);
    if (!held || held.percent !== undefined) return;
    const message = { ...held, conversationId: address.conversationId };
    const tell = (percent?: number) => box.get(slot) && box.put(slot, { ...message, percent });
    tell(0);
    const sent = await sendMessage(message, address, isAttached ? report : undefined, tell).catch((error: unknown) => {
      logError(error);
      return { ok: false, reason: 'failed' } as const;
    });
    if (box !== outbox.get()) return;
    if (sent.ok) {
      box.put(slot, undefined);
      return tellArrival({ slot, conversationId: sent.conversationId });
    }
    tell(undefined);
    const whereItIs = Translation((await box.isKept) ? 'connect_still_here' : 'connect_here_for_now');
    const advice = sent.reason === 'noTherapist' ? Translation('connect_no_therapist') : remedy(sent.reason);
    showAlert({ title: Translation(notSent[type]), message: `${whereItIs} ${advice}` });
    if ('begunAlready' in sent) tellArrival({ slot, conversationId: sent.begunAlready });
    else onNotSent?.();
  }

  return {
    unsent: hasArrived ? undefined : unsent,
    isSending,
    write,
    send,
    /** The one that could go along. */
    report,
    isAttached,
    attach(wanted: boolean) {
      if (isSending) return;
      setAttached(wanted);
      write({ ...unsent });
    },
  };
}
