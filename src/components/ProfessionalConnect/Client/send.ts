import { APICaller } from '@/backend';
import { failure, type Failure, type Outcome } from '@/backend/defineCall';
import type { ConversationWithMessages } from '@/backend/protocol';
import { noteFailure } from '@/platform/debugLog';
import { heldStorage } from '@/platform/heldStorage';
import { askToNotify } from '@/platform/push';
import { store } from '@/state';
import { ownerOf } from '@/state/owner';
import {
  getAllTherapistData,
  getConversationById,
  getConversationsListFromServer,
  postNote,
  postRecording,
} from './calls';
import { textToSend, threadOf, type Address, type Outbox } from './outbox';

type Sent =
  | { ok: true; conversationId: string }
  | Failure
  /** unread: its writer has not seen all that stands before it. */
  | { ok: false; reason: 'noTherapist' | 'unread' };

/** Now there is a reply to be told of. Everybody is asked at their first message on this phone, and never again. */
async function askOnceToNotify(): Promise<void> {
  const key = `askedToNotify.${ownerOf(store.getState())}`;
  if (await heldStorage.get(key)) return;
  await heldStorage.set(key, 'yes');
  await askToNotify();
}

function arrivedIn({ id }: ConversationWithMessages): Sent {
  askOnceToNotify().catch(noteFailure('Nobody was asked about notifications'));
  return { ok: true, conversationId: id };
}

/** The conversation as it is now. A first message may have begun one, though no answer came. */
async function readAgain({ type, conversationId }: Address): Promise<Outcome<ConversationWithMessages | undefined>> {
  if (conversationId) return APICaller(getConversationById, conversationId);
  const list = await APICaller(getConversationsListFromServer, undefined);
  if (!list.ok) return list;
  const begun = list.value.findLast((one) => one.type === type && one.isActive);
  return begun ? APICaller(getConversationById, begun.id) : { ok: true, value: undefined };
}

/**
 * Every message goes this way: a member's and a therapist's, written and spoken, the first and all that follow. It has
 * arrived once it shows in its conversation, of which the writer has `seen` so many messages.
 */
export async function sendMessage(box: Outbox, address: Address, seen: number, report?: string): Promise<Sent> {
  const { conversationId, therapistId } = address;
  const thread = threadOf(address);
  const look = async () => {
    const found = await readAgain(address);
    if (found.ok && found.value) box.compare(found.value.messages, address);
    return found;
  };

  const isFirstTry = !conversationId && box.waiting[thread]?.after === undefined;
  const before = isFirstTry ? ({ ok: true, value: undefined } as const) : await look();
  if (!before.ok) return before;
  const unsent = box.waiting[thread];
  if (!unsent) return arrivedIn(before.value!);
  const after = conversationId ? before.value!.messages.length : 0;
  if (after > seen) return { ok: false, reason: 'unread' };

  let addressee = therapistId;
  if (!conversationId && !addressee) {
    const panel = await APICaller(getAllTherapistData, undefined);
    if (!panel.ok) return panel;
    addressee = panel.value.find(({ isAvailable }) => isAvailable)?.id;
    if (!addressee) return { ok: false, reason: 'noTherapist' };
  }

  const { key, text, recording } = unsent;
  const onProgress = (percent: number) => box.waiting[thread] && box.put(thread, { ...unsent, after, percent });
  // Written down before it goes, so that it is known again should the app end meanwhile.
  onProgress(0);
  const submission = { key, conversationId, therapistId: addressee, report };
  const answer = await (recording
    ? APICaller(postRecording, { ...submission, address: recording.address, onProgress })
    : APICaller(postNote, { ...submission, text: textToSend(text, address) }));

  const now = await look();
  if (now.ok && now.value && !box.waiting[thread]) return arrivedIn(now.value);
  if (!answer.ok) return answer;
  return now.ok ? failure('failed') : now;
}
