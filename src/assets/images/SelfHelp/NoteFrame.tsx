import Svg, { Path, Rect } from 'react-native-svg';
import { paper, tints, type DrawingProps } from '../kit';

/** More than the longest note has on the narrowest phone. */
const pageLines = 100;

interface Props extends DrawingProps {
  color?: string;
  spacing?: number;
  top?: number;
}

/**
 * A lined note for a text to lie over, in a module's colour. It has no grid of its own: it takes the size of its
 * box, and its lines keep the text's line height however tall the note gets.
 */
export const NoteFrame = ({
  width = '100%',
  height = '100%',
  color = tints.selfCriticality.soft,
  spacing = 23,
  top = 16,
}: Props) => (
  <Svg width={width} height={height} aria-hidden>
    <Rect width="100%" height="100%" fill={paper} />
    <Path
      d={Array.from({ length: pageLines }, (_, at) => `M0 ${top + (at + 1) * spacing - 2}h2000`).join('')}
      stroke={color}
      strokeOpacity={0.4}
      strokeWidth={1.5}
    />
  </Svg>
);
