/*
 * Draws a Shoe over a Sun, which is listed first to stay behind.
 */
import { Picture, Shoe, Sun, type DrawingProps } from '../kit';

export const BehaviouralActivationBodyIcon = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Sun x={70} y={28} scale={0.72} />
    <Shoe x={58} y={60} scale={0.84} />
  </Picture>
);
