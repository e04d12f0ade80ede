import { Path } from 'react-native-svg';
import { cloth, Picture, Wool, type DrawingProps } from '../kit';

/** The tangle is wound up. */
export const MWIcon3 = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Path
      d="M44 74Q70 92 92 76"
      stroke={cloth.terracotta}
      strokeWidth={3.4}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Wool x={46} y={46} scale={1.65} />
  </Picture>
);
