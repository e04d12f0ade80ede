import { Circle, Path } from 'react-native-svg';
import { At, cloth, Head, Heart, Phone, Picture, tints, type DrawingProps } from '../kit';

/** Somebody dear, on the phone. */
export const CrisisPlan4 = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Circle cx={50} cy={50} r={50} fill={tints.crisis.pale} />
    <Phone x={50} y={50} scale={1.05}>
      <At y={-9} scale={0.72}>
        <Head hair="bun" bindi mood="smile" />
      </At>
      <Heart y={23} scale={0.55} />
    </Phone>
    <Path
      d="M80 38Q86 50 80 62M20 38Q14 50 20 62"
      stroke={cloth.marigold}
      strokeWidth={4}
      strokeLinecap="round"
      fill="none"
    />
  </Picture>
);
