import { Circle, Path } from 'react-native-svg';
import { At, cloth, lighten, paper, Picture, type DrawingProps } from '../kit';

/** Bubbles. */
export const MAL2QuickReliefIcon = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    {(
      [
        [40, 58, 30, cloth.sky],
        [74, 28, 17, cloth.lilac],
        [82, 72, 10, cloth.rose],
      ] as const
    ).map(([x, y, r, colour]) => (
      <At key={x} x={x} y={y} scale={r / 30}>
        <Circle r={30} fill={lighten(colour, 0.55)} stroke={colour} strokeWidth={3.4} />
        <Path
          d="M-20 -6A21 21 0 0 1 -6 -20"
          stroke={paper}
          strokeWidth={5}
          strokeLinecap="round"
          strokeLinejoin="round"
          fill="none"
        />
      </At>
    ))}
  </Picture>
);
