import { Path, Rect } from 'react-native-svg';
import { Lotus, Picture, tints, type DrawingProps } from '../kit';

/** A line that jumps at first, and comes to rest in a lotus. */
export const CSL1Final = (props: DrawingProps) => (
  <Picture box={[300, 130]} {...props}>
    <Rect y={6} width={300} height={118} rx={40} fill={tints.calming.pale} />
    <Path
      d="M20 76L32 44L46 104L60 30L76 102L92 52Q100 40 108 66T132 74T160 80T196 88"
      stroke={tints.calming.main}
      strokeWidth={4.5}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Lotus x={238} y={62} scale={1} />
  </Picture>
);
