import { Circle, Path } from 'react-native-svg';
import { At, Blob, cloth, lighten, paper, Person, Picture, tints, type DrawingProps } from '../kit';

/** Blowing bubbles. */
export const MAL2Intro2 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.anger} kind={2} />
    <Person
      x={96}
      y={244}
      scale={1.4}
      pose="half"
      outfit="tee"
      hair="plait"
      skin="brown"
      mood="smile"
      look={0.9}
      colour={cloth.marigold}
      left="belly"
      right={[44, 46, 40, 14]}
    />
    <Path
      d="M151 130L146 106M136 94a9 11 0 1 0 18 0a9 11 0 1 0 -18 0"
      stroke={cloth.plum}
      strokeWidth={3.4}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    {(
      [
        [180, 88, 12, cloth.sky],
        [218, 58, 24, cloth.lilac],
        [234, 126, 30, cloth.sky],
        [264, 76, 10, cloth.rose],
        [212, 188, 15, cloth.teal],
      ] as const
    ).map(([x, y, r, colour]) => (
      <At key={x} x={x} y={y} scale={r / 30}>
        <Circle r={30} fill={lighten(colour, 0.66)} stroke={colour} strokeWidth={2.4} />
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
