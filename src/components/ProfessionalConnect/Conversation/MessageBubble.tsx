/*
 * Draws one message as a bubble with its caption beneath. MessageBubble chooses the content: a
 * play row when the message has an address, otherwise markup for a therapist's words and plain
 * text for a member's, with a report box below if one came along. BubbleFrame does the placing and
 * passes on onLayout, from which the conversation learns where each bubble stands.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { PC_Audio_Pitch } from '@/assets/images/ProfessionalConnect/PC_Audio_Pitch';
import { SD_REPORT_TYPE, type ConversationMessage } from '@/backend/protocol';
import { HtmlText } from '@/components/Common/HtmlText';
import { Picture } from '@/components/Common/Picture';
import { Tap } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { Colors, radius, space, surface, text } from '@/theme';
import { ACCENT } from '../look';
import { ReportBox } from './reports';

interface FrameProps extends Pick<ViewProps, 'onLayout'> {
  side: 'left' | 'right';
  ground: string;
  caption: string;
  children: ReactNode;
}

/**
 * side does three things: it aligns the frame, aligns the caption and picks the style of the same
 * name, which flattens one lower corner. So styles has to keep the keys left and right.
 */
export const BubbleFrame = ({ side, ground, caption, children, onLayout }: FrameProps) => (
  <View onLayout={onLayout} style={[styles.frame, { alignSelf: side === 'left' ? 'flex-start' : 'flex-end' }]}>
    <View style={[styles.bubble, styles[side], { backgroundColor: ground }]}>{children}</View>
    <AppText style={[text.small, { textAlign: side }]}>{caption}</AppText>
  </View>
);

interface Props extends Pick<FrameProps, 'caption' | 'onLayout'> {
  message: ConversationMessage;
  replyGround: string;
  /** Absent while nothing may be played. */
  onPlay?: () => void;
}

export const MessageBubble = ({ message, replyGround, onPlay, ...frame }: Props) => {
  const { therapistId, url, report, reportType } = message;
  // Ground and side follow from who wrote the message and not from who reads it, so a therapist's
  // words stand on the left on both sides' screens.
  const ground = therapistId ? replyGround : Colors.MAGNOLIA;
  // A message may have no text, and both text components below are still given a string.
  const words = message.text ?? '';
  return (
    <BubbleFrame {...frame} side={therapistId ? 'left' : 'right'} ground={ground}>
      {url ? (
        <Tap aria-label={Translation('connect_listen')} disabled={!onPlay} onPress={onPlay} style={styles.playRow}>
          <View style={[styles.play, { backgroundColor: onPlay ? ACCENT : Colors.NOBEL }]}>
            <Icon name="play" color={Colors.WHITE} />
          </View>
          <Picture of={PC_Audio_Pitch} screen="AudioNewChatScreen" line={574} style={styles.waves} />
        </Tap>
      ) : therapistId ? (
        <HtmlText html={words} ground={ground} />
      ) : (
        // Taken as markup, "sleep<food" would lose all that follows it.
        <AppText selectable>{words}</AppText>
      )}
      {reportType === SD_REPORT_TYPE && report ? <ReportBox report={report} /> : null}
    </BubbleFrame>
  );
};

const styles = StyleSheet.create({
  frame: { width: '88%', gap: space.xs },
  bubble: { borderRadius: radius.l, padding: space.m, gap: space.s },
  left: { borderBottomLeftRadius: 4 },
  right: { borderBottomRightRadius: 4 },
  playRow: { ...surface.row, gap: space.m },
  play: { ...surface.centred, width: 44, height: 44, borderRadius: 22 },
  waves: { flex: 1, height: 36 },
});
