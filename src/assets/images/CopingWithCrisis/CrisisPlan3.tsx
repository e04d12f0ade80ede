import { Circle } from 'react-native-svg';
import { Bubble, cloth, Heart, paper, Picture, tints, type DrawingProps } from '../kit';

/** Kind words. */
export const CrisisPlan3 = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Circle cx={50} cy={50} r={50} fill={tints.crisis.pale} />
    <Bubble x={44} y={86} width={68} height={48} colour={cloth.teal}>
      <Heart scale={1.1} colour={paper} />
    </Bubble>
  </Picture>
);
