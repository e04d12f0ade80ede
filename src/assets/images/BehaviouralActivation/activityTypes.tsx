/*
 * Five drawings of things worth doing, each a component that passes its props on to the outer
 * frame. Stage takes the tint itself, while Picture is given only a box, so the drawings built on
 * it hand the tint to Writing or Blob. The cast entries are spread first and pose, mood and hands
 * follow, so a scene can change how a person acts while the clothes stay the same.
 */
import { Circle, Path } from 'react-native-svg';
import {
  Blob,
  Book,
  cloth,
  Dog,
  Heart,
  Person,
  Picture,
  Pot,
  Stage,
  Sun,
  Tick,
  tints,
  Writing,
  type DrawingProps,
} from '../kit';
import { Calendar, Inset } from '../kit/film';
import { gita, manu } from './cast';

/**
 * One tint serves all five drawings. In BAL2Screen0 each note head must touch its stem: the circle
 * at 189 with radius 8 reaches 197, just past the stem at 196, and 54 plus 7 reaches 61 for the
 * stem at 60. Moving a stem means moving its head too.
 */
const tint = tints.activation;

/** An old song, and the dog. */
export const BAL2Screen0 = (props: DrawingProps) => (
  <Stage tint={tint} {...props}>
    <Person {...gita} x={116} y={240} scale={1.2} pose="floor" mood="calm" tilt={8} left="knee" right="heart" />
    <Dog x={236} y={240} flip />
    <Path
      d="M196 92V56L226 48V84M60 80V50l14 6"
      stroke={tint.deep}
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Circle cx={189} cy={93} r={8} fill={tint.deep} />
    <Circle cx={219} cy={85} r={8} fill={tint.deep} />
    <Circle cx={54} cy={81} r={7} fill={tint.deep} />
  </Stage>
);

/** Five new words. */
export const BAL2Screen1 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Writing tint={tint} who={{ ...manu, mood: 'smile' }}>
      <Tick x={232} y={126} scale={1.4} />
    </Writing>
  </Picture>
);

/** Helping a child to read. */
export const BAL2Screen2 = (props: DrawingProps) => (
  <Stage tint={tint} kind={1} {...props}>
    <Heart x={160} y={70} scale={1.5} />
    <Person
      {...gita}
      x={96}
      y={240}
      scale={1.1}
      pose="floor"
      mood="smile"
      look={0.8}
      tilt={6}
      left="lap"
      right="knee"
    />
    <Person
      x={220}
      y={240}
      scale={0.76}
      pose="floor"
      build="child"
      outfit="tee"
      hair="curly"
      colour={cloth.plum}
      mood="speaking"
      look={-0.8}
      left="knee"
      right="lap"
    />
    <Book x={166} y={226} scale={0.9} />
  </Stage>
);

/** A plate with a little of each. */
export const BAL2Screen3 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tint} kind={2} />
    <Circle cx={150} cy={134} r={112} fill="#B9C1CC" />
    <Circle cx={150} cy={134} r={102} fill="#DDE2E9" />
    <Inset x={150} y={82} scale={0.78}>
      <Sun scale={1.4} />
    </Inset>
    <Inset x={103} y={162} scale={0.78}>
      <Book scale={1.1} />
    </Inset>
    <Inset x={197} y={162} scale={0.78}>
      <Heart y={4} scale={2.2} />
    </Inset>
  </Picture>
);

/** A few bright spots in the week. */
export const BAL2Screen4 = (props: DrawingProps) => (
  <Stage tint={tint} {...props}>
    <Calendar x={208} y={108} scale={1.4} days="scccscsccscs" />
    <Person {...manu} x={76} y={240} scale={0.92} mood="smile" look={0.8} right="point" />
    <Pot x={230} y={240} kind="sprout" />
  </Stage>
);
