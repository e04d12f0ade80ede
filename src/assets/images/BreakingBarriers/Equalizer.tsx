import { Rect } from 'react-native-svg';
import { Picture, type DrawingProps } from '../kit';

const bars = [14, 26, 44, 30, 58, 78, 50, 34, 62, 92, 70, 44, 56, 84, 60, 36, 52, 74, 46, 28, 40, 22, 12];

/** Sound as a row of bars, for dark ground. */
export const Equalizer = (props: DrawingProps) => (
  <Picture box={[300, 110]} {...props}>
    {bars.map((height, at) => (
      <Rect
        key={at}
        x={12 + at * 12}
        y={55 - height / 2}
        width={6}
        height={height}
        rx={3}
        fill="#FFFFFF"
        opacity={0.55 + height / 210}
      />
    ))}
  </Picture>
);
