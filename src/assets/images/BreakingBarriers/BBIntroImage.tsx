import { Path } from 'react-native-svg';
import { Blob, cloth, Ground, Person, Picture, Plant, Sun, tints, type DrawingProps } from '../kit';
import { Bricks } from '../kit/film/Places';

/** A woman takes a wall down, one brick at a time. */
export const BBIntroImage = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.barriers} />
    <Ground colour={tints.barriers.soft} />
    <Sun x={204} y={112} scale={1.2} />
    <Bricks x={204} y={240} gone={3} />
    <Person
      x={66}
      y={242}
      scale={0.88}
      outfit="salwar"
      hair="plait"
      mood="smile"
      look={0.9}
      colour={cloth.indigo}
      right="offer"
    />
    <Path d="M108 80h38v20h-38zM14 222h36v20h-36z" fill={cloth.terracotta} stroke="#F3CDB8" strokeWidth={2} />
    <Plant x={286} y={242} kind="flower" scale={0.7} />
  </Picture>
);
