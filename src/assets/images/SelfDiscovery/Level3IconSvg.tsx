/*
 * Draws a gauge set somewhat below the middle of a square icon.
 */
import { Gauge, Picture, type DrawingProps } from '../kit';

export const Level3IconSvg = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Gauge x={50} y={66} scale={0.98} />
  </Picture>
);
