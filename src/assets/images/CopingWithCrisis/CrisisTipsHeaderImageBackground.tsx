import { Circle } from 'react-native-svg';
import { Leaf, Picture, tints, type DrawingProps } from '../kit';

/** Leaves behind the head of a tips card. */
export const CrisisTipsHeaderImageBackground = (props: DrawingProps) => (
  <Picture box={[120, 90]} {...props}>
    <Circle cx={60} cy={52} r={36} fill={tints.crisis.soft} />
    {[-78, -46, -15, 15, 46, 78].map((turn, at) => (
      <Leaf key={turn} x={60} y={62} turn={turn} scale={1.3} colour={at % 2 ? tints.crisis.main : '#8CC79B'} />
    ))}
  </Picture>
);
