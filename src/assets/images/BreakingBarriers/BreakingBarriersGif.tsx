import { Path } from 'react-native-svg';
import { Blob, cloth, Ground, Person, Picture, Plant, Sun, tints, type DrawingProps } from '../kit';
import { Bricks } from '../kit/film/Places';

/** The two layers of a moving picture: a wall with a gap in it, and the one who has come through. */
export const BrokenWall = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.barriers} kind={2} />
    <Ground colour={tints.barriers.soft} />
    <Sun x={252} y={54} />
    <Bricks x={92} y={236} gone={6} />
    <Path d="M30 230h34v16h-34zM118 232h34v16h-34z" fill={cloth.terracotta} stroke="#F3CDB8" strokeWidth={2} />
    <Plant x={276} y={242} kind="flower" scale={0.8} />
  </Picture>
);

export const Walker = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Person
      x={208}
      y={248}
      scale={0.8}
      pose="walk"
      outfit="salwar"
      hair="plait"
      mood="smile"
      look={0.9}
      colour={cloth.indigo}
      right="wave"
    />
  </Picture>
);
