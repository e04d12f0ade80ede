import { Path } from 'react-native-svg';
import { cloth, Heart, Person, Picture, tints, type DrawingProps } from '../kit';

/** Somebody who looks over the card below and means well. */
export const Avatar = (props: DrawingProps) => (
  <Picture box={[300, 150]} {...props}>
    <Path d="M64 150V92A86 86 0 0 1 236 92V150z" fill={tints.selfCriticality.soft} />
    <Person
      x={150}
      y={150}
      scale={1.04}
      pose="half"
      outfit="tee"
      hair="bob"
      skin="brown"
      mood="smile"
      colour={cloth.indigo}
      left="belly"
      right="heart"
      tilt={4}
    />
    <Heart x={206} y={48} />
  </Picture>
);
