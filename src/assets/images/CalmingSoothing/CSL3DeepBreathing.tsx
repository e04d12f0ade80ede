import { Path } from 'react-native-svg';
import { cloth, Person, Tile, tints, type DrawingProps } from '../kit';

/** A long breath out. */
export const CSL3DeepBreathing = (props: DrawingProps) => (
  <Tile tint={tints.calming} {...props}>
    <Person
      x={36}
      y={100}
      scale={0.66}
      pose="half"
      hair="bun"
      mood="calm"
      look={0.7}
      colour={cloth.indigo}
      left="belly"
      right="heart"
    />
    <Path
      d="M58 32q8 -6 16 0t16 0M62 44q7 -5 14 0t14 0"
      stroke={tints.calming.deep}
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Tile>
);
