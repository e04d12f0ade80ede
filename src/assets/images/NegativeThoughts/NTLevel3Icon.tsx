import { Balance, Picture, type DrawingProps } from '../kit';

/** A fair weighing. */
export const NTLevel3Icon = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Balance x={50} y={50} scale={0.92} />
  </Picture>
);
