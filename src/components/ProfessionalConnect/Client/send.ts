import { APICaller } from '@/backend';
import { failure, type Failure } from '@/backend/defineCall';
import type { ConversationType } from '@/backend/protocol';
import { formatTextWithLinks } from '@/components/Common/HtmlText/formatTextWithLinks';
import { noteFailure } from '@/platform/debugLog';
import { heldStorage } from '@/platform/heldStorage';
import { askToNotify } from '@/platform/push';
import { store } from '@/state';
import { ownerOf } from '@/state/owner';
import { getAllTherapistData, getConversationsListFromServer, postNote, postRecording, type Submission } from './calls';
import type { Unsent } from './outbox';
import { openConversation } from './status';

export interface Address extends Pick<Submission, 'conversationId' | 'therapistId'> {
  type: ConversationType;
  isTherapistMode?: boolean;
}

type Sent =
  | { ok: true; conversationId: string }
  | Failure
  | { ok: false; reason: 'noTherapist' }
  | { ok: false; reason: 'overtaken'; begunAlready: string };

/** Another phone may have been quicker, or an earlier try arrived after all and the message was changed since. */
async function whyNotBegun(type: ConversationType): Promise<Sent> {
  const list = await APICaller(getConversationsListFromServer, undefined);
  const open = list.ok && openConversation(type, list.value);
  return open ? { ok: false, reason: 'overtaken', begunAlready: open.id } : failure('failed');
}

/** Now there is a reply to be told of. Everybody is asked at their first message on this phone, and never again. */
async function askOnceToNotify(): Promise<void> {
  const key = `askedToNotify.${ownerOf(store.getState())}`;
  if (await heldStorage.get(key)) return;
  await heldStorage.set(key, 'yes');
  await askToNotify();
}

/** Every message goes this way: a member's and a therapist's, written and spoken, the first and all that follow. */
export async function sendMessage(
  { key, text = '', recording }: Unsent,
  { type, conversationId, therapistId, isTherapistMode }: Address,
  report: string | undefined,
  onProgress: (percent: number) => void,
): Promise<Sent> {
  let addressee = therapistId;
  if (!conversationId && !addressee) {
    const panel = await APICaller(getAllTherapistData, undefined);
    if (!panel.ok) return panel;
    addressee = panel.value.find(({ isAvailable }) => isAvailable)?.id;
    if (!addressee) return { ok: false, reason: 'noTherapist' };
  }

  const submission = { key, conversationId, therapistId: addressee, report };
  const answer = await (recording
    ? APICaller(postRecording, { ...submission, address: recording.address, onProgress })
    : APICaller(postNote, { ...submission, text: isTherapistMode ? formatTextWithLinks(text) : text }));
  if (!answer.ok) return answer.reason === 'overtaken' && !conversationId ? whyNotBegun(type) : answer;
  askOnceToNotify().catch(noteFailure('Nobody was asked about notifications'));
  return { ok: true, conversationId: conversationId ?? answer.value };
}
