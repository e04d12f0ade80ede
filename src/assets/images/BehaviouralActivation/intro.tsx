/*
 * Four scenes of low days, built on Stage with the same two people. Furniture comes before the
 * person who uses it, so that the figure is painted over the bed, chair or sofa; swapping them
 * would hide the person behind it. The first scene lifts the figure to y 198, while the bed under
 * her stands at 240.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import {
  At,
  Chair,
  Clock,
  cloth,
  Head,
  Person,
  Phone,
  Pot,
  Sofa,
  Stage,
  Table,
  tints,
  Window,
  type DrawingProps,
} from '../kit';
import { Calendar, Cot, RainCloud } from '../kit/film';
import { gita, manu } from './cast';

/**
 * The tint also colours the furniture. In BAIntro2 the bat is drawn upwards from its own origin:
 * the blade runs from -84 to 0 and the handle from -120 to -80, so they overlap by 4 and no gap
 * shows. In BAIntro3 the ringing lines lie 34 and 44 either side of x 240, the phone's own x, and
 * must move with it.
 */
const tint = tints.activation;

/** The sun is high, and she is still in bed. */
export const BAIntro1 = (props: DrawingProps) => (
  <Stage tint={tint} {...props}>
    <Window x={226} y={84} scale={0.85} colour={tint.main} />
    <Clock x={56} y={64} />
    <Cot x={146} y={240} scale={1.3} />
    <Person {...gita} x={128} y={198} pose="knees" mood="sad" tilt={10} left="lap" right="lap" />
    <RainCloud x={128} y={34} scale={0.6} />
  </Stage>
);

/** He has turned away from his bat, and the plant goes dry. */
export const BAIntro2 = (props: DrawingProps) => (
  <Stage tint={tint} kind={1} {...props}>
    <Chair x={88} y={238} colour={tint.main} flip />
    <Person {...manu} x={88} y={240} flip pose="chair" mood="sad" look={0.7} tilt={8} left="cheek" right="lap" />
    <At x={190} y={238} turn={12}>
      <Rect x={-11} y={-84} width={22} height={84} rx={7} fill="#D9B37C" />
      <Rect x={-4} y={-120} width={8} height={40} rx={4} fill={cloth.maroon} />
    </At>
    <Circle cx={216} cy={232} r={8} fill={cloth.maroon} />
    <Pot x={254} y={240} kind="fern" leaf="#B79A62" />
  </Stage>
);

/** The phone rings beside her. */
export const BAIntro3 = (props: DrawingProps) => (
  <Stage tint={tint} kind={2} {...props}>
    <Sofa x={112} y={240} width={170} colour={tint.main} />
    <Person {...gita} x={104} y={240} pose="chair" mood="sad" look={-0.7} left="lap" right="lap" />
    <Table x={240} y={240} width={70} />
    <Phone x={240} y={144}>
      <Head hair="bob" mood="smile" />
    </Phone>
    <Path
      d="M206 124q-8 16 0 32M274 124q8 16 0 32M196 118q-11 22 0 44M284 118q11 22 0 44"
      stroke={cloth.terracotta}
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Stage>
);

/** One clouded day after the other. */
export const BAIntro4 = (props: DrawingProps) => (
  <Stage tint={tint} {...props}>
    <Calendar x={206} y={112} scale={1.4} />
    <Person {...manu} x={88} y={240} scale={1.1} pose="floor" mood="sad" look={0.7} left="lap" right="chin" />
  </Stage>
);
