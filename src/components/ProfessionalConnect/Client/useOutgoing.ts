/*
 * Ties a screen to the unsent message that the outbox holds for its thread. What is typed,
 * recorded or ticked goes through write into the box and is read back through useOutbox, so the
 * draft does not live in the component. While send is under way the entry carries a percent, which
 * makes write drop changes and a second send return at once. Success does not reach onSent from
 * send itself but through the box's arrivals, filtered by thread; failures end in an alert and
 * onNotSent.
 */
import { useEffect, useEffectEvent } from 'react';
import { failure } from '@/backend/defineCall';
import type { ConversationMessage, ConversationWithMessages } from '@/backend/protocol';
import { Translation } from '@/locales';
import { logError } from '@/platform/crashLog';
import { newKey } from '@/platform/newKey';
import { showAlert } from '@/state/alerts';
import { noteSending } from '@/state/keeping/unsent';
import { remedy } from '../texts';
import { isWritten, outbox, threadOf, useOutbox, type Address, type Unsent } from './outbox';
import { hasArrived } from './receipt';
import { useOwnReport } from './report';
import { sendMessage } from './send';

interface Options extends Address {
  /** What the writer has before them. */
  messages?: readonly ConversationMessage[];
  /** Also when what was to begin a conversation waits in the one that is there. */
  onSent: (conversation: ConversationWithMessages, isUnread: boolean) => void;
  onNotSent?: (reason: string) => void;
}

const notSent = {
  text: 'components_ProfessionalConnect_UserSide_NoteSharingUtilities_NoteSharingUtilities_2',
  audio: 'components_ProfessionalConnect_UserSide_AudioSharingUtilities_AudioSharingUtilities_7',
} as const;

export type Outgoing = ReturnType<typeof useOutgoing>;

/** The message that a screen writes or records, from its first word until it has arrived. */
export function useOutgoing({ messages, onSent, onNotSent, ...talk }: Options) {
  // seen is the number of messages on the screen at this render, undefined while there is no list.
  // It goes along with the address to hasArrived and sendMessage.
  const address: Address = { ...talk, seen: messages?.length };
  const { type, isTherapistMode } = address;
  const thread = threadOf(address);
  const [box, unsent] = useOutbox((waiting) => waiting[thread]);
  // Compared with undefined, as a send begins at 0 percent and 0 would not pass as true.
  const isSending = unsent?.percent !== undefined;
  const ownReport = useOwnReport();
  const report = isTherapistMode ? undefined : ownReport;

  const compare = useEffectEvent(() => messages && unsent && !isSending && hasArrived(box, address, unsent, messages));
  // Runs when the list or the entry changes. The effect event reads the latest box and address
  // without either of them starting another comparison.
  useEffect(() => void compare(), [messages, unsent]);

  const hear = useEffectEvent(onSent);
  useEffect(() => box.arrivals.watch((from, ...news) => from === thread && hear(...news)), [box, thread]);

  const write = (change: Pick<Unsent, 'text' | 'recording' | 'withReport'>) => {
    const before = box.waiting[thread];
    // The change is spread last, so a field it names wins, even with undefined, and the others
    // stay: attach(true) on a draft "Hi" keeps the text and adds the report.
    const { percent, text, recording, withReport } = { ...before, ...change };
    if (percent !== undefined) return;
    const isEmpty = !text && !recording && !withReport;
    // The same words may have arrived at an earlier try. Another recording can't have.
    const after = recording === before?.recording ? before?.after : undefined;
    box.put(thread, isEmpty ? undefined : { key: newKey(), text, recording, withReport, after });
  };

  async function send(): Promise<void> {
    // Read from the box itself, as unsent is only what the last render saw.
    const held = box.waiting[thread];
    if (!held || held.percent !== undefined) return;
    box.mark(held.key, { percent: 0 });
    const sent = await sendMessage(box, address, held, report).catch((error: unknown) => {
      logError(error);
      return failure('failed');
    });
    box.mark(held.key, { percent: undefined });
    // Nothing is told when the current outbox is no longer the one this message was sent from.
    if (sent.ok || box !== outbox.get()) return;
    if (sent.reason === 'unread') {
      const isLeft = box.waiting[thread];
      showAlert({ title: Translation('connect_new_message'), message: isLeft && Translation('connect_look_first') });
    } else {
      const whereItIs = Translation((await box.isKept) ? 'connect_still_here' : 'connect_here_for_now');
      const advice = sent.reason === 'noTherapist' ? Translation('connect_no_therapist') : remedy(sent.reason);
      showAlert({ title: Translation(notSent[type]), message: `${whereItIs} ${advice}` });
    }
    onNotSent?.(sent.reason);
  }

  /** Half an hour of speech would be gone, and the bin is right beside Send. */
  const discard = () =>
    showAlert({
      title: Translation('connect_discard'),
      buttons: [
        { text: Translation('component_key_YES'), onPress: () => box.put(thread, undefined) },
        { text: Translation('component_key_CANCEL') },
      ],
    });

  return {
    unsent: isWritten(unsent) ? unsent : undefined,
    isSending,
    write,
    discard,
    send: () => noteSending(send()),
    /** The one that could go along. */
    report,
    isAttached: unsent?.withReport ?? false,
    attach: (withReport: boolean) => write({ withReport }),
  };
}
