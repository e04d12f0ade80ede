import { Path } from 'react-native-svg';
import { Blob, cloth, Ground, Person, Picture, Tangle, tints, Wool, type DrawingProps } from '../kit';

/** A twisted thread comes out straight. */
export const MNTL3Intro = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.negativeThoughts} kind={0} />
    <Ground colour={tints.negativeThoughts.soft} />
    <Person
      x={150}
      y={240}
      scale={1.15}
      pose="floor"
      outfit="kurta"
      hair="side"
      glasses
      mood="smile"
      colour={cloth.teal}
      trim={cloth.cream}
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
  </Picture>
);
