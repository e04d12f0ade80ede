import { Path, Rect } from 'react-native-svg';
import { cloth, Person, Picture, Stage, Tick, tints, Writing, type DrawingProps } from '../kit';
import { Calendar } from '../kit/film';
import { imran, latha } from './cast';

const tint = tints.anxiety;

/** Four steps that darken as they rise, like the bands of the ladder. */
const stairs = ['#DDDCFF', '#C9C8FD', '#B6B4FC', tint.main].map((colour, at) => (
  <Rect
    key={colour}
    x={62 + at * 54}
    y={218 - at * 24}
    width={54}
    height={24 + at * 24}
    rx={4}
    fill={colour}
    stroke={tint.main}
    strokeWidth={1.5}
  />
));

const flag = (
  <>
    <Path d="M254 146V84" stroke={tint.deep} strokeWidth={4} strokeLinecap="round" strokeLinejoin="round" fill="none" />
    <Path d="M254 84L284 96L254 108z" fill={cloth.marigold} />
  </>
);

/** Before the first step. */
export const MAL3Screen0 = (props: DrawingProps) => (
  <Stage tint={tint} {...props}>
    {stairs}
    {flag}
    <Person {...imran} x={38} y={240} scale={0.7} mood="worried" look={0.9} tilt={-6} right="heart" />
  </Stage>
);

/** A day is fixed for the first try. */
export const MAL3Screen1 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Writing tint={tint} who={imran}>
      <Calendar x={246} y={122} scale={0.7} days="" />
      <Tick x={246} y={127} />
    </Writing>
  </Picture>
);

/** On his way up, with somebody who cheers. */
export const MAL3Screen2 = (props: DrawingProps) => (
  <Stage tint={tint} {...props}>
    {stairs}
    {flag}
    <Person {...imran} x={144} y={194} scale={0.7} pose="walk" mood="smile" look={0.9} />
    <Person {...latha} x={36} y={240} scale={0.66} mood="smile" look={0.9} right="wave" />
  </Stage>
);
