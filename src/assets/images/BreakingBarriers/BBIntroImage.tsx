import { Path } from 'react-native-svg';
import { cloth, Person, Plant, Sun, type DrawingProps } from '../kit';
import { Bricks } from '../kit/film/Places';
import { Scene, wallBreaker } from './cast';

/** A woman takes a wall down, one brick at a time. */
export const BBIntroImage = (props: DrawingProps) => (
  <Scene {...props}>
    <Sun x={204} y={112} scale={1.2} />
    <Bricks x={204} y={240} gone={3} />
    <Person
      {...wallBreaker}
      x={66}
      y={242}
      scale={0.88}

      mood="smile"
      look={0.9}

      right="offer"
    />
    <Path d="M108 80h38v20h-38zM14 222h36v20h-36z" fill={cloth.terracotta} stroke="#F3CDB8" strokeWidth={2} />
    <Plant x={286} y={242} kind="flower" scale={0.7} />
  </Scene>
);
