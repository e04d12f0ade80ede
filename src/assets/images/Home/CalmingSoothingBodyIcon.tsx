/*
 * Draws one Lotus at the centre of its box.
 */
import { Lotus, Picture, type DrawingProps } from '../kit';

export const CalmingSoothingBodyIcon = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Lotus x={50} y={50} scale={0.88} />
  </Picture>
);
