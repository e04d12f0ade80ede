import { Circle } from 'react-native-svg';
import { cloth, Heart, Lines, Note, Picture, tints, type DrawingProps } from '../kit';

/** A sheet pinned to the wall. */
export const PosterIcon = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Circle cx={50} cy={50} r={48} fill={tints.barriers.soft} />
    <Note x={50} y={52} scale={0.86} turn={-5}>
      <Heart y={-10} scale={0.9} />
      <Lines x={-20} y={14} widths={[40, 28]} />
      <Circle cy={-37} r={6} fill={cloth.terracotta} />
    </Note>
  </Picture>
);
