import { Picture, Pulse, type DrawingProps } from '../kit';

/** A racing heartbeat that settles. */
export const CSIcon1 = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Pulse x={50} y={50} scale={0.92} />
  </Picture>
);
