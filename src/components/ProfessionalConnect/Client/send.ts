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
import { hasArrived, isOwn, textToSend } from './receipt';

type Sent =
  | { ok: true }
  | Failure
  /** unread: the other side has written what the writer has not seen, whether theirs was sent or not. */
  | { ok: false; reason: 'noTherapist' | 'unread' };

/** With `after` it has yet to go: to that conversation, or to begin one. */
type Found = Sent | { after: number; conversationId?: string };

/** What has become of a message. */
async function look(box: Outbox, address: Address, unsent: Unsent): Promise<Found> {
  const thread = threadOf(address);
  let { conversationId } = address;
  let { after } = unsent;
  if (!conversationId) {
    const list = await APICaller(getConversationsListFromServer, undefined);
    if (!list.ok) return list;
    const alike = list.value
      .filter(({ type }) => type === address.type)
      .sort((one, other) => Date.parse(one.createdDate) - Date.parse(other.createdDate));
    // Nobody has two open ones of a kind. So what was to begin one, with whichever therapist, belongs to the one there is.
    const begun = alike[after ?? alike.length];
    const home = begun ?? alike.findLast(({ isActive, therapist }) => isActive && therapist && !address.therapistId);
    if (!home) return { after: alike.length };
    conversationId = home.id;
    after = begun && 0;
  }
  const found = await APICaller(getConversationById, conversationId);
  if (!found.ok) return found;
  const { messages } = found.value;
  const isThere = hasArrived(box, address, { ...unsent, after }, messages);
  const isUnread = messages.slice(address.seen ?? 0).some((message) => !isOwn(message, address));
  const isMoved = !address.conversationId && box.move(thread, conversationId);
  if (isThere || isMoved) box.arrivals.tell(thread, found.value, isUnread);
  // Only a reply can be meant for an earlier note. A member may be in danger, and does not have to read first.
  if (isUnread && (isThere || address.isTherapistMode)) return { ok: false, reason: 'unread' };
  return isThere ? { ok: true } : { after: messages.length, conversationId };
}

/** What seemed to fail may have arrived all the same. */
export async function settle(box: Outbox, address: Address): Promise<void> {
  const unsent = box.waiting[threadOf(address)];
  if (unsent?.after !== undefined && unsent.percent === undefined) await look(box, address, unsent);
}

/** Every message goes this way: a member's and a therapist's, written and spoken, the first and all that follow. */
export async function sendMessage(box: Outbox, address: Address, unsent: Unsent, report?: string): Promise<Sent> {
  const before = await look(box, address, unsent);
  if (!('after' in before)) return before;

  const { after, conversationId } = before;
  let { therapistId } = address;
  if (!conversationId && !therapistId) {
    const panel = await APICaller(getAllTherapistData, undefined);
    if (!panel.ok) return panel;
    therapistId = panel.value.find(({ isAvailable }) => isAvailable)?.id;
    if (!therapistId) return { ok: false, reason: 'noTherapist' };
  }

  // Written down before it goes, so that it is known again should the app end meanwhile.
  const { key, text, recording, withReport } = unsent;
  box.mark(key, { after });
  const submission = { key, conversationId, therapistId, report: withReport ? report : undefined };
  const onProgress = (percent: number) => box.mark(key, { percent });
  const answer = await (recording
    ? APICaller(postRecording, { ...submission, address: recording.address, onProgress })
    : APICaller(postNote, { ...submission, text: textToSend(text, address) }));
  const now = await look(box, { ...address, conversationId }, { ...unsent, after });
  if (!('after' in now)) return now;
  return answer.ok ? failure('failed') : answer;
}
