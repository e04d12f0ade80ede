/*
 * Shows how a woman finds somebody to tell, in scenes with full figures and in two ring diagrams
 * with heads. Rings draws the outer ellipse first and the inner one over it, so the outer shows as
 * a band; lit gives one of them the soft tint and the other the pale one. Its children come last,
 * on top of both. They must be placed to suit the lit ring: the inner heads sit 62 from the
 * centre, between the disc of 34 and the radius of 92, while the side heads of the outer ring sit
 * 118 away, short of 146.
 */
import type { ReactNode } from 'react';
import { Circle, Ellipse, Path } from 'react-native-svg';
import {
  At,
  cloth,
  Head,
  Heart,
  Note,
  paper,
  Person,
  Picture,
  Question,
  Sofa,
  tints,
  Writing,
  type DrawingProps,
  type HeadProps,
  type PersonProps,
  type Place,
} from '../kit';
import { Bench, Hospital } from '../kit/film/Places';
import { Helpline, Says } from '../kit/film/Sets';
import { Scene, standing } from './cast';

/**
 * Kept apart from the standing version because Writing takes the bare looks as its who, while the
 * scenes spread the result of standing into Person. A change here reaches both.
 */
const meenasLooks: PersonProps = { outfit: 'salwar', hair: 'long', colour: cloth.rose, trim: cloth.cream };
const meena = standing(meenasLooks);
/**
 * The smile is set here since the scene that draws her passes no mood; one given there would win.
 */
const aunt = standing({ outfit: 'sari', hair: 'bun', bindi: true, glasses: true, colour: cloth.teal, mood: 'smile' });
const brother = standing({ outfit: 'tee', hair: 'short', colour: cloth.marigold, mood: 'smile' });

/**
 * Puts a head at a place in the drawing. Just x, y and scale go to At, and whatever else is passed
 * ends up on Head, so a turn or flip given to Face would not reach At. Faces without a scale hand
 * on undefined.
 */
const Face = ({ x, y, scale, ...head }: Place & HeadProps) => (
  <At x={x} y={y} scale={scale}>
    <Head {...head} />
  </At>
);

/** She is in the middle of two rings; one of them is lit. */
const Rings = ({ lit, children, ...size }: DrawingProps & { lit: 'inner' | 'outer'; children: ReactNode }) => (
  <Picture box={[300, 260]} {...size}>
    <Ellipse cx={150} cy={130} rx={146} ry={126} fill={lit === 'outer' ? tints.barriers.soft : tints.barriers.pale} />
    <Ellipse
      cx={150}
      cy={130}
      rx={92}
      ry={74}
      fill={lit === 'inner' ? tints.barriers.soft : tints.barriers.pale}
      stroke={paper}
      strokeWidth={3}
    />
    <Circle cx={150} cy={130} r={34} fill={paper} />
    <Face x={150} y={132} hair="bun" />
    {children}
  </Picture>
);

/** The way to the hospital looks long to somebody alone. */
export const BB6First = (props: DrawingProps) => (
  <Scene {...props}>
    <Path d="M176 238C220 214 250 196 232 150H246C276 196 262 220 244 240z" fill={cloth.sand} />
    <Ellipse cx={238} cy={152} rx={48} ry={6} fill={tints.barriers.soft} />
    <Hospital x={238} y={152} scale={0.5} />
    <Bench x={100} y={240} width={140} scale={1.1} />
    <Person {...meena} x={72} pose="chair" mood="sad" left="lap" right="lap" />
    <Question x={130} y={78} />
  </Scene>
);

/** She tells one person. */
export const BB6Second = (props: DrawingProps) => (
  <Scene kind={1} {...props}>
    <Sofa x={150} y={240} scale={0.95} width={260} />
    <Person {...meena} x={84} scale={0.95} pose="chair" mood="speaking" left="lap" right="offer" />
    <Person {...aunt} x={216} scale={0.95} pose="chair" flip left="lap" right="heart" />
    <Says x={136} y={78} />
  </Scene>
);

/** Those who are closest. */
export const BBInnerCircle = (props: DrawingProps) => (
  <Rings lit="inner" {...props}>
    <Face x={88} y={132} hair="short" look={0.6} />
    <Face x={212} y={132} hair="bun" hairColour="grey" bindi glasses look={-0.6} />
    <Heart x={150} y={184} scale={0.8} />
  </Rings>
);

/** Those a little further off, and the helpline among them. */
export const BBOuterCircle = (props: DrawingProps) => (
  <Rings lit="outer" {...props}>
    <Face x={32} y={132} hair="turban" wrap={cloth.marigold} beard />
    <Face x={268} y={132} hair="bob" skin="deep" glasses />
    <Face x={150} y={31} hair="bald" moustache skin="brown" />
    <Helpline number="14416" x={150} y={228} scale={0.8} />
  </Rings>
);

/** She puts her words on paper first. */
export const BB6Twelve = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Writing tint={tints.barriers} who={meenasLooks} />
  </Picture>
);

/** The words are ready, and somebody reads them. */
export const BB6Five = (props: DrawingProps) => (
  <Scene kind={2} {...props}>
    <Person {...meena} x={72} mood="smile" right="offer" />
    <Person {...brother} x={228} flip left="heart" right="offer" />
    <Note x={150} y={104} scale={0.7} turn={-6} />
    <Heart x={150} y={46} scale={1.2} />
  </Scene>
);
