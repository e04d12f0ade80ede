import { Rect } from 'react-native-svg';
import { cloth, Heart, Person, Picture, tints, type DrawingProps } from '../kit';

/** Also the portrait in the side drawer: the ground reaches every edge, so that it can be cut round. */
export const BBFeedback = (props: DrawingProps) => (
  <Picture box={[200, 200]} {...props}>
    <Rect width={200} height={200} rx={28} fill={tints.barriers.soft} />
    <Person
      x={100}
      y={214}
      scale={1.2}
      pose="half"
      outfit="salwar"
      hair="long"
      bindi
      colour={cloth.indigo}
      trim={cloth.marigold}
      left="palms"
      right="palms"
      tilt={-4}
    />
    <Heart x={44} y={66} scale={0.9} />
    <Heart x={160} y={52} scale={0.7} colour={cloth.marigold} />
  </Picture>
);
