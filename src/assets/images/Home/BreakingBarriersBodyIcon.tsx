/*
 * Draws one Wall in a 100 by 100 box.
 */
import { Picture, Wall, type DrawingProps } from '../kit';

export const BreakingBarriersBodyIcon = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Wall x={50} y={47} />
  </Picture>
);
