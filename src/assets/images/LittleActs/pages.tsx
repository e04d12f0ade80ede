/*
 * Draws the fixed pictures for the small acts: scenes with people and pots, strips of sky and
 * hills, and tiles for the counts. Each one hands its props to the outer Stage, Picture or Tile
 * and keeps no state. No figure reaches them, so the tally and the bars look the same whatever the
 * real numbers are. On the track, dashes of length 0 with round caps make the dots, and the three
 * pills are drawn over them, which leaves dots only in the gaps of 14 between pills.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import {
  Blob,
  Bloom,
  cloth,
  Cloud,
  Hills,
  Person,
  Picture,
  Plant,
  Pot,
  Stage,
  Sun,
  Tile,
  tints,
  type DrawingProps,
} from '../kit';
import { Pouring } from '../kit/film/Things';

/**
 * The opening scene, the track, the flower shower and the upper sky strip take their tint from
 * here; the hills and the tiles name their own.
 */
const sunny = tints.worry;

/** A little water for each pot, and they grow. */
export const Lil_Acts_Intro = (props: DrawingProps) => (
  <Stage tint={sunny} {...props}>
    <Sun x={232} y={58} scale={0.9} />
    <Person
      x={74}
      y={240}
      scale={0.97}
      pose="stand"
      outfit="salwar"
      hair="plait"
      mood="smile"
      look={0.8}
      tilt={8}
      colour={cloth.plum}
      right={[38, 44, 58, 66]}
    />
    <Pouring x={146} y={126} />
    <Pot x={172} y={240} kind="sprout" />
    <Pot x={216} y={240} kind="flower" scale={1.1} colour={cloth.teal} />
    <Pot x={262} y={240} kind="broad" scale={1.1} />
  </Stage>
);

/** Three stops on a path; the page writes a figure on each. */
export const LittleActsTrack = (props: DrawingProps) => (
  <Picture box={[210, 36]} {...props}>
    <Path d="M35 18H175" stroke={sunny.main} strokeWidth={3} strokeDasharray="0 5" strokeLinecap="round" />
    {[35, 105, 175].map((x) => (
      <Rect
        key={x}
        x={x - 28}
        y={2}
        width={56}
        height={32}
        rx={16}
        fill={sunny.pale}
        stroke={sunny.main}
        strokeWidth={2}
      />
    ))}
  </Picture>
);

/**
 * Places in a box of 300 by 260: five flowers arch over the head and two hang at the sides. The
 * colours go round by index in threes, so the seventh flower is rose again like the first and
 * fourth. They are drawn before the person, who therefore covers them wherever the two overlap.
 */
const PETALS = [
  [52, 70],
  [84, 32],
  [150, 18],
  [214, 34],
  [250, 76],
  [40, 136],
  [262, 140],
] as const;

/** A shower of flowers for the hundredth. */
export const LittleActsPop = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={sunny} kind={1} />
    {PETALS.map(([x, y], at) => (
      <Bloom key={at} x={x} y={y} scale={1.2} colour={[cloth.rose, cloth.marigold, cloth.lilac][at % 3]} />
    ))}
    <Person x={150} y={248} scale={0.82} outfit="tee" hair="curly" mood="smile" skin="brown" left="high" right="high" />
  </Picture>
);

export const Bg_Top = (props: DrawingProps) => (
  <Picture box={[300, 100]} {...props}>
    <Sun x={272} y={30} scale={0.8} colour={sunny.soft} />
    <Cloud x={30} y={40} />
  </Picture>
);

/**
 * The hills are placed at 100, the lower edge of the box, so the two numbers have to change
 * together.
 */
export const Bg_Bottom = (props: DrawingProps) => (
  <Picture box={[300, 100]} {...props}>
    <Hills y={100} colour={tints.activation.soft} />
  </Picture>
);

/** Somebody who wonders what to plant ... */
export const No_Activity_1 = (props: DrawingProps) => (
  <Picture box={[130, 140]} {...props}>
    <Person x={70} y={132} scale={0.72} pose="floor" hair="side" mood="smile" look={0.9} right="chin" left="knee" />
  </Picture>
);

/** ... and the pot that waits for it. */
export const No_Activity_2 = (props: DrawingProps) => (
  <Picture box={[130, 140]} {...props}>
    <Sun x={84} y={34} scale={0.7} />
    <Path d="M34 96H82L76 134H40z" fill={cloth.terracotta} />
    <Rect x={29} y={88} width={58} height={12} rx={3} fill={cloth.maroon} />
    {[96, 106, 114].map((x, at) => (
      <Circle key={x} cx={x} cy={131 - (at % 2) * 3} r={3.5} fill={cloth.moss} />
    ))}
  </Picture>
);

/** Tally marks. */
export const Lil_Acts_Total_Counts = (props: DrawingProps) => (
  <Tile tint={tints.anger} {...props}>
    <Path
      d="M29 28V72M43 28V72M57 28V72M71 28V72M19 64L81 36"
      stroke={tints.anger.deep}
      strokeWidth={6}
      strokeLinecap="round"
    />
  </Tile>
);

/** A line through the middle of unequal heaps. */
export const Lil_Acts_Average = (props: DrawingProps) => (
  <Tile tint={tints.letters} {...props}>
    <Path d="M28 74V60M50 74V26M72 74V44" stroke={tints.letters.main} strokeWidth={14} strokeLinecap="round" />
    <Path d="M13 42H89" stroke={tints.letters.deep} strokeWidth={4} strokeDasharray="5 7" strokeLinecap="round" />
  </Tile>
);

/**
 * This plant is in flower and the one for the least is a sprout, so the pair can be told apart by
 * shape as well as by tint.
 */
export const Lil_Acts_Most_Performed = (props: DrawingProps) => (
  <Tile tint={tints.negativeThoughts} {...props}>
    <Plant x={50} y={90} kind="flower" scale={1.3} bloom={cloth.marigold} />
  </Tile>
);

export const Lil_Acts_Least_Performed = (props: DrawingProps) => (
  <Tile tint={tints.calming} {...props}>
    <Plant x={50} y={82} kind="sprout" scale={1.3} />
  </Tile>
);
