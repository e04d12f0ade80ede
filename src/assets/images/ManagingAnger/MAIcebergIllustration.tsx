/*
 * Draws an iceberg with its words taken from the locale texts. The order builds the scene: water
 * first, then the pale mass below, then the white tip, and the words last so that nothing covers
 * them. Both parts of the ice meet at y 88, the height around which the waves swing.
 */
import { Path } from 'react-native-svg';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { Blob, cloth, lighten, Picture, shade, Sun, tints, Words, type DrawingProps } from '../kit';

/**
 * Made once when the module loads; the numbers are looked up at each drawing.
 */
const words = numberedTexts('components_ManagingAnger_MALevel1_MALevel1Data_');

/**
 * Text number, then x and y. The number is also the React key, so it must not occur twice.
 */
const beneath = [
  [20, 98, 122],
  [21, 204, 122],
  [22, 82, 160],
  [23, 212, 160],
  [24, 150, 196],
  [25, 150, 232],
] as const;

/** Anger is the tip; the feelings that carry it lie under the water. */
export const MAIcebergIllustration = (props: DrawingProps) => (
  <Picture box={[300, 280]} {...props}>
    <Blob tint={tints.anger} y={-6} />
    <Sun x={240} y={50} scale={0.7} />
    <Path
      d="M10 88Q30 80 50 88T90 88T130 88T170 88T210 88T250 88T290 88C304 140 304 214 270 248C226 290 76 290 30 248C-4 214 -4 140 10 88z"
      fill={shade(cloth.sky, 0.2)}
    />
    <Path
      d="M84 88H218L270 112L286 168L262 232L200 258L152 270L96 256L38 232L14 166L34 112z"
      fill={lighten(cloth.sky, 0.7)}
    />
    <Path
      d="M84 88L104 46L126 36L148 8L174 38L196 44L218 88z"
      fill="#FFFFFF"
      stroke={lighten(cloth.sky, 0.3)}
      strokeWidth={2}
      strokeLinejoin="round"
    />
    <Words x={151} y={64} lines={[Translation('picture_MAIceberg_anger')]} size={22} colour={cloth.maroon} />
    {beneath.map(([number, x, y]) => (
      <Words key={number} x={x} y={y} lines={[words(number)]} size={18} />
    ))}
  </Picture>
);
