import Svg, { Line, Rect } from 'react-native-svg';
import { paper, tints, type DrawingProps } from '../kit';

const pageLines = 60;
const ruled = { stroke: tints.selfCriticality.soft, strokeWidth: 1.5 };

/**
 * A lined note for a text to lie over. It has no grid of its own: it takes the size of its box, and its lines
 * keep the text's line height however tall the note gets.
 */
export const NotesLines = ({
  width = '100%',
  height = '100%',
  spacing = 23,
  top = 16,
}: DrawingProps & { spacing?: number; top?: number }) => (
  <Svg width={width} height={height} aria-hidden>
    <Rect width="100%" height="100%" rx={14} fill={paper} />
    {Array.from({ length: pageLines }, (_, at) => {
      const y = top + (at + 1) * spacing - 2;
      return <Line key={at} x1={14} x2="96%" y1={y} y2={y} {...ruled} />;
    })}
  </Svg>
);
