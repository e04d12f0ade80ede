import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { relativeHeight } from '@/theme';
import { Picture, type Drawing } from '../../Picture';

const heights = {
  /** For a drawing that is a border or a heading. */
  strip: relativeHeight(18),
  small: relativeHeight(7),
  medium: relativeHeight(4),
  large: relativeHeight(2.6),
  /** For a drawing that has the page to itself. */
  full: relativeHeight(1.85),
};

interface Props {
  of: Drawing;
  size?: keyof typeof heights;
  line?: number;
  /** The words that stand in the drawing. */
  says?: string;
}

/** A drawing on a page, as wide as the page allows. */
export const Art = memo(function Art({ size = 'medium', ...picture }: Props) {
  return <Picture {...picture} style={[styles.art, { height: heights[size] }]} />;
});

const styles = StyleSheet.create({ art: { width: '100%', alignSelf: 'center' } });
