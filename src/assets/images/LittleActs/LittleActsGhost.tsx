import { cloth, CuppedHands, Picture, Plant, tints, type DrawingProps } from '../kit';

/** Something small that grows: a seedling in two hands. */
export const LittleActsGhost = (props: DrawingProps) => (
  <Picture box={[140, 140]} {...props}>
    <CuppedHands x={70} y={66} sleeve={cloth.plum}>
      <Plant kind="sprout" scale={1.5} y={4} colour={tints.activation.main} />
    </CuppedHands>
  </Picture>
);
