import { cloth, Lens, Picture, Tangle, type DrawingProps } from '../kit';

/** A worry under the glass. */
export const MWIcon1 = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Lens x={57} y={43} scale={1.12} colour={cloth.indigo}>
      <Tangle scale={0.8} colour={cloth.terracotta} />
    </Lens>
  </Picture>
);
