import { Path } from 'react-native-svg';
import { cloth, Heart, Person, Picture, tints, type DrawingProps } from '../kit';

/** Also the portrait in the side drawer: the niche reaches every edge, so that it can be cut round. */
export const BBFeedback = (props: DrawingProps) => (
  <Picture box={[200, 200]} {...props}>
    <Path d="M0 200V100a100 100 0 0 1 200 0V200z" fill={tints.barriers.soft} />
    <Person
      x={100}
      y={200}
      scale={1.25}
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
    <Heart x={44} y={76} scale={0.9} />
    <Heart x={156} y={64} scale={0.7} colour={cloth.marigold} />
  </Picture>
);
