/*
 * Ten drawings: a square header, a vicious circle, and eight scenes that go from a heavy day to
 * small things done. Most scenes stand on a Stage with y 240 as the floor, and their children are
 * listed from back to front. The circle is the one drawing with words, which it fetches by number
 * while rendering. Cast members are spread before the pose and mood, so those can differ from
 * scene to scene.
 */
import { Circle, Path } from 'react-native-svg';
import { numberedTexts } from '@/locales/numberedTexts';
import {
  At,
  Bloom,
  Cat,
  cloth,
  Cloud,
  Dog,
  Door,
  Head,
  ink,
  Person,
  Picture,
  Pot,
  Shoe,
  Stage,
  Sun,
  Table,
  Talk,
  Tangle,
  Tea,
  Tick,
  tints,
  Tree,
  ViciousCircle,
  type DrawingProps,
} from '../kit';
import { Calendar, Cot, Pouring, RainCloud, Shirt } from '../kit/film';
import { gita, manu } from './cast';

/**
 * Some shapes depend on each other's numbers. In BAL1Screen2 the table is 36 high on a floor at
 * 240, so the pot stands at 204. In BAL1Screen4 the thread's lowest point is y 211 at x 140, and
 * the flowers follow that curve by hand; each cx is also a key and must stay unique. In
 * BAL1Screen5 the washing line joins posts at 136 and 278, and the shirt hangs at their middle,
 * 207.
 */
const tint = tints.activation;

/** The sun comes out from behind a cloud. */
export const BAL1Header = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Sun x={60} y={42} scale={1.25} />
    <Cloud x={42} y={66} scale={0.9} colour={cloth.sky} />
  </Picture>
);

/** Low mood is a load, not laziness. */
export const BAL1Screen0 = (props: DrawingProps) => (
  <Stage tint={tint} {...props}>
    <RainCloud x={150} y={44} />
    <Person {...gita} x={150} y={240} scale={1.1} pose="knees" mood="sad" tilt={10} left="lap" right="lap" />
    <Shoe x={62} y={224} scale={0.5} />
    <Pot x={240} y={240} kind="fern" leaf="#B79A62" />
  </Stage>
);

/**
 * Made once when the module loads, then called with 1 to 4 on each render, one number for each
 * station.
 */
const inCircle = numberedTexts('picture_BAL1Screen1_');

/**
 * Here props is spread first, unlike in the other drawings, so the tint and stations set below
 * always win over the caller's. The order of the array pairs each numbered text with its sign, so
 * moving a station means renumbering its words. The head is wrapped in At, which carries the
 * position and scale for it.
 */
export const BAL1Screen1 = (props: DrawingProps) => (
  <ViciousCircle
    {...props}
    tint={tint}
    stations={[
      { words: inCircle(1), sign: <RainCloud y={-8} scale={0.8} /> },
      { words: inCircle(2), sign: <Cot y={14} scale={0.42} /> },
      { words: inCircle(3), sign: <Calendar scale={0.68} days="cccccscccccc" /> },
      {
        words: inCircle(4),
        sign: (
          <At y={3} scale={1.35}>
            <Head {...manu} mood="sad" />
          </At>
        ),
      },
    ]}
  />
);

/** She waters one plant while her cloud is still there. */
export const BAL1Screen2 = (props: DrawingProps) => (
  <Stage tint={tint} kind={1} {...props}>
    <Sun x={236} y={62} />
    <Cloud x={58} y={48} scale={0.7} colour={cloth.slate} />
    <Person {...gita} x={116} y={240} scale={0.92} mood="plain" look={0.8} right="offer" />
    <Pouring x={182} y={98} scale={1.3} />
    <Table x={220} y={240} width={70} height={36} />
    <Pot x={220} y={204} kind="sprout" scale={1.1} />
  </Stage>
);

/** Tea in the morning sun. */
export const BAL1Screen3 = (props: DrawingProps) => (
  <Stage tint={tint} {...props}>
    <Sun x={230} y={70} scale={1.3} />
    <Person {...manu} x={122} y={240} scale={1.2} pose="floor" mood="calm" look={0.5} left="knee" right="offer" />
    <Tea x={200} y={142} />
    <Cat x={244} y={240} scale={0.8} />
  </Stage>
);

/** Busy hands, and the tangle drifts off. */
export const BAL1Screen4 = (props: DrawingProps) => (
  <Stage tint={tint} kind={2} {...props}>
    <Tangle x={236} y={70} scale={0.8} colour={cloth.slate} />
    <Tangle x={266} y={40} scale={0.4} colour={cloth.slate} />
    <Person
      {...gita}
      x={140}
      y={240}
      scale={1.25}
      pose="floor"
      mood="calm"
      left={[38, 46, 26, 66]}
      right={[38, 46, 26, 66]}
    />
    <Path
      d="M106 186Q140 236 174 186"
      stroke={cloth.leaf}
      strokeWidth={2.5}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    {[
      [110, 193],
      [119, 203],
      [130, 210],
      [142, 211],
      [154, 208],
      [164, 201],
      [171, 191],
    ].map(([cx, cy]) => (
      <Circle key={cx} cx={cx} cy={cy} r={6.5} fill={cloth.marigold} />
    ))}
    <Bloom x={46} y={228} />
    <Bloom x={244} y={230} />
    <Bloom x={262} y={222} colour={cloth.rose} />
  </Stage>
);

/** One shirt, washed. */
export const BAL1Screen5 = (props: DrawingProps) => (
  <Stage tint={tint} kind={1} {...props}>
    <Path
      d="M136 240V70M278 240V70"
      stroke={'#A8745A'}
      strokeWidth={5}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Path
      d="M136 76Q207 92 278 76"
      stroke={ink}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Shirt x={207} y={112} scale={1.4} />
    <Tick x={246} y={160} scale={1.3} />
    <Person {...manu} x={80} y={240} scale={0.92} mood="smile" look={0.8} left="hip" right="hip" />
  </Stage>
);

/** A few minutes with a neighbour. */
export const BAL1Screen6 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Talk tint={tint} who={{ ...gita, mood: 'smile' }} />
  </Picture>
);

/** A short walk. */
export const BAL1Screen7 = (props: DrawingProps) => (
  <Stage tint={tint} {...props}>
    <Tree x={220} y={240} scale={0.72} />
    <Sun x={54} y={56} scale={0.8} />
    <Person {...manu} x={120} y={240} scale={0.9} pose="walk" mood="smile" look={0.8} />
    <Dog x={180} y={242} scale={0.7} />
  </Stage>
);

/** Out of the door, into the day. */
export const BAL1Screen8 = (props: DrawingProps) => (
  <Stage tint={tint} kind={2} {...props}>
    <Door x={76} y={240} scale={1.35} colour={tint.main} />
    <Sun x={240} y={60} />
    <Person {...gita} x={164} y={240} scale={0.9} pose="walk" mood="smile" look={0.7} right="wave" />
    <Pot x={250} y={240} kind="flower" />
  </Stage>
);
