import { Circle, Path } from 'react-native-svg';
import { At, cloth, Head, Picture, tints, type DrawingProps } from '../kit';

/** A long breath out. */
export const CrisisPlan1 = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Circle cx={50} cy={50} r={50} fill={tints.crisis.pale} />
    <At x={38} y={52} scale={1.35}>
      <Head hair="bob" mood="calm" look={0.6} />
    </At>
    <Path
      d="M66 56H82Q89 56 89 50T80 46M66 65H86M64 74H74Q80 74 80 79"
      stroke={cloth.sky}
      strokeWidth={3.6}
      strokeLinecap="round"
      fill="none"
    />
  </Picture>
);
