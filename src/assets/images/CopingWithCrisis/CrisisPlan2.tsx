import { Circle, Path } from 'react-native-svg';
import { At, cloth, Head, Picture, tints, type DrawingProps } from '../kit';

/** Under one roof with other people. */
export const CrisisPlan2 = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Circle cx={50} cy={50} r={50} fill={tints.crisis.pale} />
    <Path d="M22 46L50 24L78 46V82H22z" fill={cloth.sand} />
    <Path
      d="M14 48L50 18L86 48"
      stroke={cloth.terracotta}
      strokeWidth={8}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <At x={37} y={65} scale={0.66}>
      <Head hair="bun" bindi mood="smile" look={0.5} />
    </At>
    <At x={63} y={65} scale={0.66}>
      <Head hair="short" skin="brown" mood="calm" look={-0.5} />
    </At>
  </Picture>
);
