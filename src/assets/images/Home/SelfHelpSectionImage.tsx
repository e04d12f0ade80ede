/*
 * Draws two leaves leaning apart, then the Toolbox over them, so they seem to grow out of it.
 */
import { Leaf, Picture, Toolbox, type DrawingProps } from '../kit';

export const SelfHelpSectionImage = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Leaf x={66} y={36} turn={24} scale={0.7} />
    <Leaf x={38} y={36} turn={-20} scale={0.6} />
    <Toolbox x={50} y={54} />
  </Picture>
);
