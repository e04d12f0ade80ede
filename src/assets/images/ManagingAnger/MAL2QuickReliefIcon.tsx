import { cloth, Picture, Soap, type DrawingProps } from '../kit';

/** Bubbles. */
export const MAL2QuickReliefIcon = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Soap x={40} y={58} />
    <Soap x={74} y={28} scale={0.57} colour={cloth.lilac} />
    <Soap x={82} y={72} scale={0.33} colour={cloth.rose} />
  </Picture>
);
