/*
 * Draws one Mirror; props from the caller are applied last.
 */
import { Mirror, Picture, type DrawingProps } from '../kit';

export const SelfDiscoveryBodyIcon = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Mirror x={50} y={48} scale={0.92} />
  </Picture>
);
