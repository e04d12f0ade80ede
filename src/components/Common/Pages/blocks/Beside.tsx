import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { relativeWidth, space, surface } from '@/theme';
import { Picture, type Drawing } from '../../Picture';
import { Paragraph } from './texts';

const sides = { small: relativeWidth(7), medium: relativeWidth(4) };

interface Props {
  of: Drawing;
  /** Small stands where a list has its mark. */
  size?: keyof typeof sides;
  /** A text, or blocks one under the other. */
  children: ReactNode;
}

/** A drawing with its words on the right. */
export const Beside = ({ of, size = 'small', children }: Props) => (
  <View style={styles.row}>
    <Picture of={of} style={{ width: sides[size], height: sides[size] }} />
    <View style={styles.words}>
      {typeof children === 'string' ? <Paragraph align="left">{children}</Paragraph> : children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { ...surface.row, gap: space.m },
  words: { flex: 1, gap: space.xs },
});
