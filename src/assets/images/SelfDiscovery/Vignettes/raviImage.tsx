import { Circle, Path, Rect } from 'react-native-svg';
import { cloth, Picture, Portrait, shade, tints, type DrawingProps } from '../../kit';

/** Ravi has locked the door, and pulls at the lock once more. */
export const raviImage = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Portrait
      tint={tints.anxiety}
      who={{
        outfit: 'kurta',
        hair: 'side',
        glasses: true,
        mood: 'worried',
        tilt: 4,
        colour: cloth.plum,
        trim: cloth.marigold,
        left: 'belly',
        right: 'belly',
      }}
    >
      <Path d="M136 212V200A14 14 0 0 1 164 200V212" stroke="#8E97A8" strokeWidth={7} fill="none" />
      <Rect x={126} y={210} width={48} height={38} rx={6} fill={cloth.marigold} />
      <Circle cx={150} cy={226} r={5} fill={shade(cloth.marigold, 0.6)} />
      <Path d="M150 228V238" stroke={shade(cloth.marigold, 0.6)} strokeWidth={4} strokeLinecap="round" />
    </Portrait>
  </Picture>
);
