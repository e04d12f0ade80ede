/*
 * Draws the mark in two colours, shifted by 26 and 2 within its square box.
 */
import { G } from 'react-native-svg';
import { cloth, Mark, Picture, type DrawingProps } from '../kit';

export const Logo = (props: DrawingProps) => (
  <Picture box={[120, 120]} {...props}>
    <G transform="translate(26 2)">
      <Mark line={cloth.indigo} dot={cloth.marigold} />
    </G>
  </Picture>
);
