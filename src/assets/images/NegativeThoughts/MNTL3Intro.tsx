import { Path } from 'react-native-svg';
import { cloth, Person, Stage, Tangle, tints, Wool, type DrawingProps } from '../kit';
import { untangler } from './cast';

/** A twisted thread comes out straight. */
export const MNTL3Intro = (props: DrawingProps) => (
  <Stage tint={tints.negativeThoughts} {...props}>
    <Person
      {...untangler}
      x={150}
      y={240}
      scale={1.15}
      pose="floor"

      mood="smile"

      left="offer"
      right="offer"
    />
    <Path
      d="M82 134Q150 176 222 134"
      stroke={cloth.plum}
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Tangle x={56} y={124} scale={1.05} colour={cloth.plum} />
    <Wool x={228} y={128} scale={0.9} colour={cloth.plum} />
  </Stage>
);
