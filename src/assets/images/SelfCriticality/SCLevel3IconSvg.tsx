import { Circle, Path } from 'react-native-svg';
import { At, cloth, Heart, ink, Picture, type DrawingProps } from '../kit';

/** The inner friend: a heart that smiles at you. */
export const SCLevel3IconSvg = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Heart x={50} y={56} scale={3.1} />
    <At x={50} y={44}>
      <Circle cx={-25} cy={10} r={6} fill={cloth.terracotta} opacity={0.5} />
      <Circle cx={25} cy={10} r={6} fill={cloth.terracotta} opacity={0.5} />
      <Path
        d="M-22 0q6 -7 12 0M10 0q6 -7 12 0M-11 11Q0 23 11 11"
        stroke={ink}
        strokeWidth={4}
        strokeLinecap="round"
        fill="none"
      />
    </At>
  </Picture>
);
