/*
 * Draws a screen with a play sign, and a progress bar under it.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { cloth, Tile, tints, type DrawingProps } from '../kit';

/**
 * The bar runs from x 22 to 78; the knob at 44 is 22 of 56 units along, and comes last to cover
 * the line.
 */
export const VideoIcon = (props: DrawingProps) => (
  <Tile tint={tints.barriers} {...props}>
    <Rect x={16} y={24} width={68} height={48} rx={9} fill={cloth.indigo} />
    <Path d="M43 36L62 48L43 60z" fill="#FFFFFF" stroke="#FFFFFF" strokeWidth={4} strokeLinejoin="round" />
    <Path d="M22 82H78" stroke={tints.barriers.deep} strokeWidth={4} strokeLinecap="round" />
    <Circle cx={44} cy={82} r={5} fill={cloth.marigold} />
  </Tile>
);
