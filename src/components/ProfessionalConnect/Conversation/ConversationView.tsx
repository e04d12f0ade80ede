/*
 * Shows one conversation to either of its sides, between an intro and whatever the caller puts
 * beneath, both of which stand there even before it has loaded. As the bubbles report their
 * layout, Messages finds the first message that is new to the reader, scrolls to it and, for a
 * member, stores the conversation as seen. A tap on a recording sets its message id as playing,
 * which opens the PlayerSheet until it is closed.
 */
import { memo, useRef, useState, type ReactNode, type RefObject } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { useDispatch } from 'react-redux';
import type { ConversationMessage, ConversationWithMessages } from '@/backend/protocol';
import { Translation } from '@/locales';
import { announce } from '@/platform/announce';
import { setConversationSeen } from '@/state';
import { Colors, space } from '@/theme';
import { memberName } from '../Client/calls';
import type { Loaded } from '../Client/useLoaded';
import { clientText, sessionData } from '../texts';
import { LoadedPage, LoadState } from './LoadedPage';
import { MessageBubble } from './MessageBubble';
import { PlayerSheet } from './PlayerSheet';

const STUDY_REPLY = '#FCFCC5';

interface Props {
  loaded: Loaded<ConversationWithMessages>;
  reader: 'member' | 'therapist';
  /** What the app says before the first message. */
  intro?: ReactNode;
  /** Playing would take the sound away from the microphone. */
  isRecording?: boolean;
  /** What stands under the last message. */
  children: ReactNode;
}

/**
 * Only the presence of a therapistId is compared, so for a therapist every message that has one
 * counts as their own.
 */
const isOwn = ({ therapistId }: ConversationMessage, reader: Props['reader']) =>
  Boolean(therapistId) === (reader === 'therapist');

function captionOf(conversation: ConversationWithMessages, message: ConversationMessage, reader: Props['reader']) {
  const date = new Date(message.date);
  if (reader === 'therapist')
    return `${isOwn(message, reader) ? 'You' : memberName(conversation)} · ${date.toLocaleString()}`;
  return `${isOwn(message, reader) ? Translation('connect_you') : sessionData(61)} · ${date.toLocaleDateString()}`;
}

interface MessagesProps extends Pick<Props, 'reader'> {
  conversation: ConversationWithMessages;
  scroll: RefObject<ScrollView | null>;
  onPlay?: (messageId: string) => void;
}

/**
 * Not drawn again while the next message is typed. The first that is new to the reader is brought into sight, once: on
 * arrival the one after their own last, and later what has come since.
 */
const Messages = memo(function Messages({ conversation, reader, scroll, onPlay }: MessagesProps) {
  const dispatch = useDispatch();
  const { messages } = conversation;
  // The length of the list when it was last dealt with, undefined before the first time. A ref, as
  // a change to it must not draw the bubbles again.
  const seen = useRef<number>(undefined);
  const showFirstNew = (at: number, { nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A height of 0 is no usable place to scroll to, so that layout is passed over and seen stays
    // as it was.
    if (seen.current === messages.length || layout.height === 0) return;
    // With own, reply, reply on arrival, the last own is at 0 and the search starts at 1. Without
    // any own message findLastIndex gives -1, so it starts at 0. Once seen is 3, it starts at 3.
    const from = seen.current ?? messages.findLastIndex((one) => isOwn(one, reader)) + 1;
    const firstNew = messages.findIndex((one, place) => place >= from && !isOwn(one, reader));
    // Each bubble calls this for itself, and only the one at the wanted place goes on. When
    // nothing is new, that is the last message.
    if (at !== (firstNew < 0 ? messages.length - 1 : firstNew)) return;
    const message = messages[at]!;
    // On arrival seen is still undefined and nothing is said aloud; a message from the other side
    // that comes later is.
    if (seen.current && !isOwn(message, reader)) announce(captionOf(conversation, message, reader), false);
    seen.current = messages.length;
    if (reader === 'member')
      setConversationSeen({ id: conversation.id, timeofUpdate: conversation.updatedDate })(dispatch);
    scroll.current?.scrollTo({ y: layout.y - space.m, animated: false });
  };
  return messages.map((message, at) => (
    <MessageBubble
      key={message.id}
      message={message}
      caption={captionOf(conversation, message, reader)}
      replyGround={reader === 'member' && conversation.isCarConversation ? STUDY_REPLY : Colors.FRENCH_PASS}
      onPlay={onPlay && (() => onPlay(message.id))}
      onLayout={(event) => showFirstNew(at, event)}
    />
  ));
});

/** A conversation of either kind, as either side sees it. */
export const ConversationView = ({ loaded, reader, intro, isRecording, children }: Props) => {
  const conversation = loaded.value;
  // React keeps setPlaying the same between renders, so handing it straight to Messages does not
  // defeat the memo.
  const [playing, setPlaying] = useState<string>();
  const scroll = useRef<ScrollView>(null);
  return (
    <LoadedPage ref={scroll} onPull={loaded.reload}>
      {intro}
      {conversation && (
        <Messages
          conversation={conversation}
          reader={reader}
          scroll={scroll}
          onPlay={isRecording ? undefined : setPlaying}
        />
      )}
      <LoadState of={loaded} missing={clientText(10)} waiting={reader === 'therapist' ? 'Loading' : undefined} />
      {children}
      {conversation && playing !== undefined && (
        <PlayerSheet conversationId={conversation.id} messageId={playing} onClose={() => setPlaying(undefined)} />
      )}
    </LoadedPage>
  );
};
