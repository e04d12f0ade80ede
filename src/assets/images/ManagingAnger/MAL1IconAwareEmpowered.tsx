import { Gauge, Picture, type DrawingProps } from '../kit';

/** Knowing how high the anger stands. */
export const MAL1IconAwareEmpowered = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Gauge x={50} y={66} scale={0.92} value={0.7} />
  </Picture>
);
