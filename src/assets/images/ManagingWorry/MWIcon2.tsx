import { Clock, cloth, Picture, type DrawingProps } from '../kit';

/** Worry has its hour. */
export const MWIcon2 = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Clock x={50} y={50} scale={2.05} colour={cloth.indigo} />
  </Picture>
);
