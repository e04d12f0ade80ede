import { useState } from 'react';
import type { Conversation } from '@/backend/protocol';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { getConversationById } from '../Client/calls';
import { isNote } from '../Client/status';
import { useLoaded } from '../Client/useLoaded';
import { useOutgoing } from '../Client/useOutgoing';
import { useWhileInSight } from '../Client/useWhileInSight';

/** Without an id it is the page on which one begins. */
export const openChat = ({ id, type }: Pick<Conversation, 'type'> & { id?: string }): void =>
  isNote({ type })
    ? router.push(Scenes.PROFESSIONAL_CONNECT_USER_SIDE_EXPERT_CHAT, { conversationId: id })
    : router.push(Scenes.PROFESSIONAL_CONNECT_USER_SIDE_AUDIO_CHAT_SCREEN, { conversationId: id });

/** After a send the pages that led up to it close, and its conversation stands over the landing page. */
export const useChatAfterSending = (): typeof openChat => {
  const whileInSight = useWhileInSight();
  return (conversation) =>
    whileInSight(() => {
      router.popTo(Scenes.PROFESSIONAL_CONNECT_LANDING_PAGE);
      openChat(conversation);
    });
};

/** A member's conversation and their next message. Without a conversation, that message begins one. */
export function useChat(type: Conversation['type'], given: string | undefined, onSent?: typeof openChat) {
  const [conversationId, setConversationId] = useState(given);
  const loaded = useLoaded(getConversationById, conversationId ?? null);
  const outgoing = useOutgoing({
    type,
    conversationId,
    therapistId: loaded.value?.therapist?.id,
    messages: loaded.value?.messages,
    onSent(conversation) {
      setConversationId(conversation.id);
      loaded.show(conversation);
      onSent?.(conversation);
    },
    onNotSent: loaded.reload,
  });
  return { conversationId, loaded, outgoing };
}
