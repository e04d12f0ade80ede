import { Path, Rect } from 'react-native-svg';
import {
  Book,
  Cat,
  cloth,
  Heart,
  Lines,
  Note,
  Person,
  Picture,
  Pot,
  Sky,
  Tea,
  Tick,
  tints,
  Window,
  type DrawingProps,
} from '../kit';

/** A corner of one's own, with what was worth keeping hung on a string. */
export const MySpaceBanner = (props: DrawingProps) => (
  <Picture box={[300, 110]} {...props}>
    <Sky colour={tints.home.pale} height={110} />
    <Rect y={96} width={300} height={14} fill={tints.home.soft} />
    <Window x={42} y={44} scale={0.56} />
    <Path d="M160 10Q228 26 296 10" stroke={tints.home.deep} strokeWidth={1} fill="none" />
    <Note x={186} y={31} scale={0.42} turn={5}>
      <Heart y={2} scale={1.3} />
    </Note>
    <Note x={228} y={34} scale={0.42} colour={tints.worry.soft} />
    <Note x={270} y={31} scale={0.42} turn={-5}>
      <Tick y={-12} />
      <Lines x={-20} y={14} widths={[40, 28]} />
    </Note>
    <Person
      x={122}
      y={103}
      scale={0.56}
      pose="floor"
      outfit="salwar"
      hair="plait"
      mood="calm"
      tilt={6}
      colour={cloth.plum}
      left="lap"
      right="lap"
    />
    <Book x={122} y={84} scale={0.42} />
    <Tea x={178} y={103} scale={0.5} />
    <Cat x={222} y={103} scale={0.7} />
    <Pot x={276} y={103} scale={0.56} />
  </Picture>
);
