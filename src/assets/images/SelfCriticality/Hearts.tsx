import { Blob, cloth, CuppedHands, Envelope, Heart, Picture, tints, type DrawingProps } from '../kit';

/** The letter is in good hands. */
export const Hearts = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.selfCriticality} kind={1} />
    <CuppedHands x={150} y={166} scale={1.24} skin="brown" sleeve={cloth.plum}>
      <Envelope y={-22} scale={1.1} turn={-4} />
    </CuppedHands>
    <Heart x={150} y={72} scale={1.7} />
    <Heart x={96} y={92} scale={1} colour={cloth.marigold} />
    <Heart x={206} y={86} scale={1.15} colour={cloth.leaf} />
    <Heart x={118} y={46} scale={0.7} colour={cloth.lilac} />
    <Heart x={188} y={42} scale={0.8} colour={cloth.terracotta} />
  </Picture>
);
