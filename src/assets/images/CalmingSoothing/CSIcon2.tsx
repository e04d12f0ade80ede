import { Path } from 'react-native-svg';
import { cloth, Picture, Plant, shade, type DrawingProps } from '../kit';

/** Rooted in the ground. */
export const CSIcon2 = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Path d="M12 58H88A38 34 0 0 1 12 58z" fill={cloth.sand} />
    <Path
      d="M50 58V84M50 62Q38 66 30 76M50 62Q62 66 70 76M50 72L42 82M50 72L58 82"
      stroke={shade(cloth.terracotta, 0.3)}
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Plant x={50} y={58} kind="sprout" scale={1.2} />
  </Picture>
);
