/*
 * Text blocks for the content of a page, from headings and paragraphs to panels, speech bubbles
 * and lists. They hold no state: each lays out its children with the shared theme and the styles
 * at the end. Where a block paints its own ground behind plain words, the ink is worked out from
 * that ground with `inkOn`, so a new colour needs no second setting.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors, inkOn, paleOf, radius, space, text } from '@/theme';
import { AppText, Callable, Heading, Inline } from '../../Text';

interface Words {
  children: ReactNode;
  align?: 'left' | 'center' | 'right';
}

export const Title = ({ children, align = 'center' }: Words) => (
  <Heading style={{ textAlign: align }}>{children}</Heading>
);

/**
 * Only a bare string goes through `Callable`. Words mixed with `Bold` or `Italic` arrive as an
 * array or element and are shown as they come, so a caller wraps the parts that need it.
 */
export const Paragraph = ({ children, align = 'center' }: Words) => (
  <AppText style={{ textAlign: align }}>
    {typeof children === 'string' ? <Callable>{children}</Callable> : children}
  </AppText>
);

export const Bold = ({ children }: { children: ReactNode }) => <Inline style={text.bold}>{children}</Inline>;

export const Italic = ({ children }: { children: ReactNode }) => <Inline style={text.italic}>{children}</Inline>;

/** A text on a ground of its own, for an example or something to remember. */
export const Panel = ({ children, color = Colors.GREY_WHITE }: { children: ReactNode; color?: string }) => (
  <View style={[styles.panel, { backgroundColor: color }]}>
    {typeof children === 'string' ? (
      <AppText style={{ color: inkOn(color, Colors.GREY_24) }}>{children}</AppText>
    ) : (
      children
    )}
  </View>
);

/** A heading on a strip of colour, above what belongs to it. */
export const Band = ({ children, color }: { children: string; color: string }) => (
  <Heading style={[text.subheading, styles.band, { backgroundColor: paleOf(color) }]}>{children}</Heading>
);

interface BubbleProps {
  children: ReactNode;
  /** Who speaks, above the bubble. */
  speaker?: string;
  /**
   * Decides both the edge the bubble keeps to and which lower corner is nearly square.
   */
  side: 'left' | 'right';
  color: string;
}

/**
 * The tail style comes after `bubble` in the array, because the later style wins: its radius of 4
 * replaces the large one at that single corner.
 */
export const Bubble = ({ children, speaker, side, color }: BubbleProps) => (
  <View style={side === 'left' ? styles.left : styles.right}>
    {speaker && <AppText style={[text.subheading, styles.speaker]}>{speaker}</AppText>}
    <View style={[styles.bubble, side === 'left' ? styles.leftTail : styles.rightTail, { backgroundColor: color }]}>
      <AppText style={{ color: inkOn(color, Colors.GREY_24) }}>{children}</AppText>
    </View>
  </View>
);

/**
 * The mark is hidden from screen readers, as the list roles already tell of an item. Keys are
 * positions, which suits items that keep their order and hold no state.
 */
export const Bullets = ({ items }: { items: readonly ReactNode[] }) => (
  <View role="list" style={styles.list}>
    {items.map((item, at) => (
      <View key={at} role="listitem" style={styles.item}>
        <AppText aria-hidden style={styles.mark}>
          •
        </AppText>
        <AppText style={styles.words}>{item}</AppText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  panel: { borderRadius: radius.m, padding: space.m, gap: space.s },
  band: { borderRadius: radius.s, paddingHorizontal: space.m, paddingVertical: space.s },
  left: { alignSelf: 'flex-start', maxWidth: '88%' },
  right: { alignSelf: 'flex-end', maxWidth: '88%', alignItems: 'flex-end' },
  speaker: { marginBottom: space.xs },
  bubble: { borderRadius: radius.l, paddingHorizontal: space.m, paddingVertical: space.s + 2 },
  leftTail: { borderBottomLeftRadius: 4 },
  rightTail: { borderBottomRightRadius: 4 },
  list: { gap: space.s },
  item: { flexDirection: 'row', gap: space.s },
  mark: { minWidth: 18 },
  words: { flex: 1 },
});
