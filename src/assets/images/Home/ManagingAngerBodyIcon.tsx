/*
 * Draws one Cooker, just left of its box's centre.
 */
import { Cooker, Picture, type DrawingProps } from '../kit';

export const ManagingAngerBodyIcon = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Cooker x={48} y={50} scale={0.96} />
  </Picture>
);
