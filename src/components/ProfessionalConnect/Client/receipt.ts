import { MESSAGE_KEY, type ConversationMessage } from '@/backend/protocol';
import { formatTextWithLinks } from '@/components/Common/HtmlText/formatTextWithLinks';
import { plainText } from '@/components/Common/HtmlText/parseHtml';
import { noteFailure } from '@/platform/debugLog';
import { heldStorage } from '@/platform/heldStorage';
import { askToNotify } from '@/platform/push';
import { store } from '@/state';
import { ownerOf } from '@/state/keeping/owner';
import type { Address, Outbox, Unsent } from './outbox';

export const textToSend = (text = '', { isTherapistMode }: Address): string =>
  isTherapistMode ? formatTextWithLinks(text) : text;

const bareWords = (text: string) => plainText(text).replace(/\s+/g, '');

/** Now there is a reply to be told of. Everybody is asked at their first message on this phone, and never again. */
async function askOnceToNotify(): Promise<void> {
  const key = `askedToNotify.${ownerOf(store.getState())}`;
  if (await heldStorage.get(key)) return;
  await heldStorage.set(key, 'yes');
  await askToNotify();
}

export const isOwn = ({ therapistId }: ConversationMessage, { isTherapistMode }: Address): boolean =>
  Boolean(therapistId) === Boolean(isTherapistMode);

type Messages = readonly ConversationMessage[];

/**
 * The conversation is the receipt: what shows there has been sent, whatever was answered. Where its key does not tell, a
 * message is known by its words, or as one more recording. Nothing else clears a draft that was sent, and if its writer has
 * changed it meanwhile, it stays.
 */
export function hasArrived(box: Outbox, address: Address, unsent: Unsent, messages: Messages): boolean {
  const { key, text, recording, after = messages.length } = unsent;
  const sent = messages.filter(
    (message, at) => isOwn(message, address) && (at >= after || message[MESSAGE_KEY] === key),
  );
  if (sent.length > 0) askOnceToNotify().catch(noteFailure('Nobody was asked about notifications'));
  const isShown = sent.some((message) => {
    if (message[MESSAGE_KEY] === key) return true;
    if (recording) return !message[MESSAGE_KEY] && Boolean(message.url);
    return bareWords(message.text ?? '') === bareWords(textToSend(text, address));
  });
  if (isShown) box.mark(key, 'arrived');
  return isShown;
}
