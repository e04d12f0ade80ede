import { Path } from 'react-native-svg';
import { At, cloth, Head, Picture, type DrawingProps } from '../kit';

/** Somebody with their thinking cap on. */
export const MAIconThinkingCap = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <At x={50} y={60} scale={1.6}>
      <Head mood="smile" skin="brown" />
      <Path d="M-18 -10C-18 -36 18 -36 18 -10z" fill={cloth.indigo} />
      <Path
        d="M-17 -11H27"
        stroke={cloth.marigold}
        strokeWidth={4.4}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </At>
  </Picture>
);
