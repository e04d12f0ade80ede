import { APICaller } from '@/backend';
import { failure, type Failure } from '@/backend/defineCall';
import {
  getAllTherapistData,
  getConversationById,
  getConversationsListFromServer,
  postNote,
  postRecording,
} from './calls';
import { threadOf, type Address, type Outbox, type Unsent } from './outbox';
import { hasArrived, textToSend } from './receipt';
import { memberTurn } from './status';

type Sent =
  | { ok: true }
  | Failure
  /** unread: something has come that its writer has not seen, whether theirs was sent or not. */
  | { ok: false; reason: 'noTherapist' | 'unread' };

/** What has become of a message, of whose conversation the writer has `seen` so much. With `after` it has yet to go. */
async function look(box: Outbox, address: Address, unsent: Unsent, seen: number): Promise<Sent | { after: number }> {
  const { type, conversationId, isTherapistMode } = address;
  const thread = threadOf(address);
  const tell = (id: string): Sent => {
    // Whoever has written on meanwhile is not led away from it.
    if (!box.waiting[thread]) box.arrivals.tell(thread, id);
    return { ok: true };
  };
  if (conversationId) {
    const found = await APICaller(getConversationById, conversationId);
    if (!found.ok) return found;
    const { messages, isCarConversation } = found.value;
    const after = messages.length;
    if (hasArrived(box, address, unsent, messages)) {
      return after > seen + 1 ? { ok: false, reason: 'unread' } : tell(conversationId);
    }
    // Only a reply can be meant for an earlier note. A member may be in danger, and does not have to read first.
    const canWait = isTherapistMode || memberTurn(found.value, isCarConversation) !== 'write';
    return after > seen && canWait ? { ok: false, reason: 'unread' } : { after };
  }
  const list = await APICaller(getConversationsListFromServer, undefined);
  if (!list.ok) return list;
  const alike = list.value
    .filter((one) => one.type === type)
    .sort((one, other) => Date.parse(one.createdDate) - Date.parse(other.createdDate));
  for (const { id } of alike.slice(unsent.after ?? alike.length)) {
    const found = await APICaller(getConversationById, id);
    if (!found.ok) return found;
    if (hasArrived(box, address, { ...unsent, after: 0 }, found.value.messages)) return tell(id);
  }
  return { after: alike.length };
}

/** What seemed to fail may have arrived all the same. */
export async function settle(box: Outbox, address: Address): Promise<void> {
  const unsent = box.waiting[threadOf(address)];
  if (unsent?.after !== undefined && unsent.percent === undefined) await look(box, address, unsent, Infinity);
}

async function deliver(box: Outbox, address: Address, seen: number, report?: string): Promise<Sent> {
  const thread = threadOf(address);
  const unsent = box.waiting[thread]!;
  const before = await look(box, address, unsent, seen);
  if (!('after' in before)) return before;

  const { conversationId } = address;
  let { therapistId } = address;
  if (!conversationId && !therapistId) {
    const panel = await APICaller(getAllTherapistData, undefined);
    if (!panel.ok) return panel;
    therapistId = panel.value.find(({ isAvailable }) => isAvailable)?.id;
    if (!therapistId) return { ok: false, reason: 'noTherapist' };
  }

  // Written down before it goes, so that it is known again should the app end meanwhile.
  box.mark(thread, before);
  const { key, text, recording, withReport } = unsent;
  const submission = { key, conversationId, therapistId, report: withReport ? report : undefined };
  const onProgress = (percent: number) => box.mark(thread, { percent });
  const answer = await (recording
    ? APICaller(postRecording, { ...submission, address: recording.address, onProgress })
    : APICaller(postNote, { ...submission, text: textToSend(text, address) }));
  const now = await look(box, address, { ...unsent, ...before }, seen);
  if (!('after' in now)) return now;
  return answer.ok ? failure('failed') : answer;
}

/**
 * Every message goes this way: a member's and a therapist's, written and spoken, the first and all that follow. Here it
 * sets out, and here its way ends, whether it has arrived or not.
 */
export function sendMessage(box: Outbox, address: Address, seen: number, report?: string): Promise<Sent> {
  const thread = threadOf(address);
  box.mark(thread, { percent: 0 });
  return deliver(box, address, seen, report).finally(() => box.mark(thread, { percent: undefined }));
}
