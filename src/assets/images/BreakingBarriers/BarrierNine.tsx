/*
 * Draws the same man twice, first with a tangle inside him and then beside a written note. Both
 * drawings build on Picture with a 300 by 260 box, and the caller's props come after that box, so
 * a box passed in would replace it. On his chest the paper disc must come before the tangle, or it
 * would cover it.
 */
import { Circle, Path } from 'react-native-svg';
import {
  Blob,
  Bubble,
  cloth,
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
  type PersonProps,
} from '../kit';

/**
 * Holds what both drawings share; each adds its own x, mood, look and arms. The type annotation
 * keeps values such as 'half' checked against PersonProps.
 */
const man: PersonProps = { y: 240, scale: 1.45, pose: 'half', outfit: 'shirt', hair: 'side', colour: cloth.plum };

/** There is a lot inside him, and no words come out. */
export const BB9Img = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.barriers} kind={1} />
    <Person {...man} x={140} mood="sad" look={0.5} left={[35, 46, 18, 68]} right={[35, 46, 18, 68]} />
    <Circle cx={140} cy={170} r={27} fill={paper} />
    <Tangle x={139} y={171} scale={0.74} />
    <Bubble x={206} y={104} width={78}>
      <Path d="M-18 0h.1M0 0h.1M18 0h.1" stroke={cloth.slate} strokeWidth={8} strokeLinecap="round" />
    </Bubble>
  </Picture>
);

/** He writes down what he cannot say. */
export const BB9ImgSmall = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.barriers} />
    <Person {...man} x={104} mood="smile" look={0.8} left="belly" right="offer" />
    <Note x={216} y={124} scale={1.2} turn={6}>
      <Heart y={-18} scale={0.7} />
      <Lines x={-21} y={4} widths={[42, 42, 26]} />
    </Note>
    <Pen x={232} y={160} turn={30} />
  </Picture>
);
