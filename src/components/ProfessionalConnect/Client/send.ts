import { APICaller } from '@/backend';
import { failure, type Failure, type Outcome } from '@/backend/defineCall';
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
import { showsIn, tellArrival, textToSend, threadOf, type Address, type Outbox, type Unsent } from './outbox';

type Sent =
  | { ok: true; conversationId: string }
  | Failure
  /** unread: something has come that its writer has not seen, whether theirs was sent or not. */
  | { ok: false; reason: 'noTherapist' | 'unread' };

/** Now there is a reply to be told of. Everybody is asked at their first message on this phone, and never again. */
async function askOnceToNotify(): Promise<void> {
  const key = `askedToNotify.${ownerOf(store.getState())}`;
  if (await heldStorage.get(key)) return;
  await heldStorage.set(key, 'yes');
  await askToNotify();
}

interface Look {
  /** How many messages its conversation has, or how many conversations of its kind there are if it begins one. */
  count: number;
  /** The conversation that shows it. */
  shownIn?: string;
}

async function look(unsent: Unsent, address: Address): Promise<Outcome<Look>> {
  const { type, conversationId } = address;
  if (conversationId) {
    const found = await APICaller(getConversationById, conversationId);
    if (!found.ok) return found;
    const { messages } = found.value;
    const shownIn = showsIn(messages, unsent, address) ? conversationId : undefined;
    return { ok: true, value: { count: messages.length, shownIn } };
  }
  const list = await APICaller(getConversationsListFromServer, undefined);
  if (!list.ok) return list;
  const alike = list.value
    .filter((one) => one.type === type)
    .sort((one, other) => Date.parse(one.createdDate) - Date.parse(other.createdDate));
  const value: Look = { count: alike.length };
  for (const { id } of alike.slice(unsent.after ?? alike.length)) {
    const found = await look({ ...unsent, after: 0 }, { ...address, conversationId: id });
    if (!found.ok) return found;
    value.shownIn ??= found.value.shownIn;
  }
  return { ok: true, value };
}

/** What seemed to fail may have arrived all the same. */
export async function settle(box: Outbox, address: Address): Promise<void> {
  const thread = threadOf(address);
  const unsent = box.waiting[thread];
  if (unsent?.after === undefined || unsent.percent !== undefined) return;
  const now = await look(unsent, address);
  if (!now.ok || !now.value.shownIn || box.waiting[thread] !== unsent) return;
  box.put(thread, undefined);
  tellArrival({ thread, conversationId: now.value.shownIn });
}

/**
 * Every message goes this way: a member's and a therapist's, written and spoken, the first and all that follow. It has
 * arrived once it shows in a conversation, of which the writer has `seen` so many messages.
 */
export async function sendMessage(box: Outbox, address: Address, seen: number, report?: string): Promise<Sent> {
  const thread = threadOf(address);
  let unsent = box.waiting[thread]!;
  const check = async (): Promise<Sent | undefined> => {
    const now = await look(unsent, address);
    if (!now.ok) return now;
    const { count, shownIn } = now.value;
    unsent = { ...unsent, after: count };
    if (shownIn) {
      box.put(thread, undefined);
      askOnceToNotify().catch(noteFailure('Nobody was asked about notifications'));
    }
    if (count > seen + (shownIn ? 1 : 0)) return { ok: false, reason: 'unread' };
    return shownIn ? { ok: true, conversationId: shownIn } : undefined;
  };

  const before = await check();
  if (before) return before;

  const { conversationId } = address;
  let { therapistId } = address;
  if (!conversationId && !therapistId) {
    const panel = await APICaller(getAllTherapistData, undefined);
    if (!panel.ok) return panel;
    therapistId = panel.value.find(({ isAvailable }) => isAvailable)?.id;
    if (!therapistId) return { ok: false, reason: 'noTherapist' };
  }

  const { key, text, recording } = unsent;
  const onProgress = (percent: number) => box.waiting[thread] && box.put(thread, { ...unsent, percent });
  // Written down before it goes, so that it is known again should the app end meanwhile.
  onProgress(0);
  const submission = { key, conversationId, therapistId, report };
  const answer = await (recording
    ? APICaller(postRecording, { ...submission, address: recording.address, onProgress })
    : APICaller(postNote, { ...submission, text: textToSend(text, address) }));
  return (await check()) ?? (answer.ok ? failure('failed') : answer);
}
