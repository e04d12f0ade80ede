/*
 * Draws a slightly reduced balance in the middle of a square icon.
 */
import { Balance, Picture, type DrawingProps } from '../kit';

export const Level1IconSvg = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Balance x={50} y={50} scale={0.94} />
  </Picture>
);
