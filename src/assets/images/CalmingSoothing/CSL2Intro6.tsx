import { Circle, Path, Rect } from 'react-native-svg';
import { Blob, cloth, Leaf, Person, Picture, shade, tints, type DrawingProps } from '../kit';

/** One piece of an orange, with full attention. */
export const CSL2Intro6 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.calming} kind={2} />
    <Person
      x={122}
      y={226}
      scale={1.45}
      pose="half"
      outfit="kurta"
      hair="curly"
      skin="deep"
      mood="calm"
      look={0.5}
      colour={cloth.teal}
      left="lap"
      right={[42, 46, 30, 10]}
    />
    <Path d="M138 88A17 17 0 0 0 172 82z" fill={cloth.marigold} stroke={shade(cloth.marigold, 0.15)} strokeWidth={2} />
    <Rect x={24} y={222} width={252} height={14} rx={6} fill="#A8745A" />
    <Circle cx={226} cy={194} r={24} fill={cloth.marigold} />
    <Leaf x={226} y={172} turn={50} scale={0.55} />
    <Path d="M188 213H264Q258 223 246 223H206Q194 223 188 213z" fill={cloth.slate} />
  </Picture>
);
