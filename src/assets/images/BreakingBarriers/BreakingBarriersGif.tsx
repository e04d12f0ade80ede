import { Path } from 'react-native-svg';
import { cloth, Person, Picture, Plant, Sun, type DrawingProps } from '../kit';
import { Bricks } from '../kit/film/Places';
import { Scene, wallBreaker } from './cast';

/** The two layers of a moving picture: a wall with a gap in it, and the one who has come through. */
export const BrokenWall = (props: DrawingProps) => (
  <Scene kind={2} {...props}>
    <Sun x={252} y={54} />
    <Bricks x={92} y={236} gone={6} />
    <Path d="M30 230h34v16h-34zM118 232h34v16h-34z" fill={cloth.terracotta} stroke="#F3CDB8" strokeWidth={2} />
    <Plant x={276} y={242} kind="flower" scale={0.8} />
  </Scene>
);

export const Walker = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Person
      {...wallBreaker}
      x={208}
      y={248}
      scale={0.8}
      pose="walk"

      mood="smile"
      look={0.9}

      right="wave"
    />
  </Picture>
);
