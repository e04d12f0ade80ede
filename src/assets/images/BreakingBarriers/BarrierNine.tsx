import { Circle, Path } from 'react-native-svg';
import {
  Blob,
  Bubble,
  cloth,
  Ground,
  Heart,
  Lines,
  Note,
  paper,
  Pen,
  Person,
  Picture,
  Tangle,
  tints,
  type DrawingProps,
} from '../kit';

/** There is a lot inside him, and no words come out. */
export const BB9Img = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.barriers} kind={1} />
    <Ground colour={tints.barriers.soft} />
    <Person
      x={140}
      y={240}
      scale={1.45}
      pose="half"
      outfit="shirt"
      hair="side"
      skin="wheat"
      colour={cloth.plum}
      mood="sad"
      look={0.5}
      left="down"
      right="down"
    />
    <Circle cx={140} cy={176} r={29} fill={paper} />
    <Tangle x={139} y={177} scale={0.8} />
    <Bubble x={206} y={104} width={78}>
      <Path d="M-18 0h.1M0 0h.1M18 0h.1" stroke={cloth.slate} strokeWidth={8} strokeLinecap="round" />
    </Bubble>
  </Picture>
);

/** He writes down what he cannot say. */
export const BB9ImgSmall = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.barriers} />
    <Ground colour={tints.barriers.soft} />
    <Person
      x={104}
      y={240}
      scale={1.45}
      pose="half"
      outfit="shirt"
      hair="side"
      skin="wheat"
      colour={cloth.plum}
      mood="smile"
      look={0.8}
      right="offer"
    />
    <Note x={216} y={124} scale={1.2} turn={6}>
      <Heart y={-18} scale={0.7} />
      <Lines x={-21} y={4} widths={[42, 42, 26]} />
    </Note>
    <Pen x={250} y={196} turn={30} />
  </Picture>
);
