import { Picture, Web, type DrawingProps } from '../kit';

/** A trap. */
export const NTLevel1Icon = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Web x={50} y={50} />
  </Picture>
);
