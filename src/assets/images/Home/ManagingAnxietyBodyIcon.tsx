/*
 * Draws one Pulse in a 100 by 100 box.
 */
import { Picture, Pulse, type DrawingProps } from '../kit';

export const ManagingAnxietyBodyIcon = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Pulse x={50} y={48} scale={0.94} />
  </Picture>
);
