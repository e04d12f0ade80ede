import { useRef, useState, type ReactNode } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import type { ConversationMessage, ConversationWithMessages } from '@/backend/protocol';
import { Translation } from '@/locales';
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

function captionOf(conversation: ConversationWithMessages, message: ConversationMessage, reader: Props['reader']) {
  const date = new Date(message.date);
  const isOwn = Boolean(message.therapistId) === (reader === 'therapist');
  if (reader === 'therapist') return `${isOwn ? 'You' : memberName(conversation)} · ${date.toLocaleString()}`;
  return `${isOwn ? Translation('connect_you') : sessionData(61)} · ${date.toLocaleDateString()}`;
}

/** A conversation of either kind, as either side sees it. It opens at its newest message. */
export const ConversationView = ({ loaded, reader, intro, isRecording, children }: Props) => {
  const conversation = loaded.value;
  const [playing, setPlaying] = useState<string>();
  const scroll = useRef<ScrollView>(null);
  const seen = useRef<string>(undefined);

  const showOnce =
    (id: string) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      if (seen.current === id || layout.height === 0) return;
      seen.current = id;
      scroll.current?.scrollTo({ y: layout.y - space.m, animated: false });
    };

  return (
    <LoadedPage ref={scroll} onPull={loaded.reload}>
      {intro}
      {conversation?.messages.map((message, at, { length }) => (
        <MessageBubble
          key={message.id}
          message={message}
          caption={captionOf(conversation, message, reader)}
          replyGround={reader === 'member' && conversation.isCarConversation ? STUDY_REPLY : Colors.FRENCH_PASS}
          onPlay={isRecording ? undefined : () => setPlaying(message.id)}
          onLayout={at === length - 1 ? showOnce(message.id) : undefined}
        />
      ))}
      <LoadState of={loaded} missing={clientText(10)} waiting={reader === 'therapist' ? 'Loading' : undefined} />
      {children}
      {conversation && playing !== undefined && (
        <PlayerSheet conversationId={conversation.id} messageId={playing} onClose={() => setPlaying(undefined)} />
      )}
    </LoadedPage>
  );
};
