import { Path } from 'react-native-svg';
import { cloth, Lifebuoy, Picture, type DrawingProps } from '../kit';

/** Something to hold on to until the water is calm. It leaves its right side to the card's leaves. */
export const CCTipsImage = (props: DrawingProps) => (
  <Picture box={[250, 100]} {...props}>
    <Lifebuoy x={58} y={48} scale={1.15} />
    <Path
      d="M14 84Q25 74 36 84T58 84T80 84T102 84"
      stroke={cloth.sky}
      strokeWidth={6}
      strokeLinecap="round"
      fill="none"
    />
  </Picture>
);
