import { Rect } from 'react-native-svg';
import { Picture, type DrawingProps } from '../kit';

const bars = [14, 26, 44, 30, 58, 78, 50, 34, 62, 92, 70, 44, 56, 84, 60, 36, 52, 74, 46, 28, 40, 22, 12];

const everyOther = (first: number) => (props: DrawingProps) => (
  <Picture box={[300, 110]} {...props}>
    {bars.map(
      (height, at) =>
        at % 2 === first && (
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
        ),
    )}
  </Picture>
);

/** Sound as a row of bars, for dark ground, in two layers that can move against each other. */
export const Equalizer = [everyOther(0), everyOther(1)] as const;
