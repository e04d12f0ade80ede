/*
 * Two scenes and one square icon about keeping going. What is written on a note is nested inside
 * it and placed from the note's own origin, so it follows when the note is moved, turned or
 * scaled.
 */
import { Circle, Path } from 'react-native-svg';
import { cloth, ink, Lines, Note, Person, Picture, Pot, Stage, Sun, Tick, tints, type DrawingProps } from '../kit';
import { RainCloud } from '../kit/film';
import { gita, manu } from './cast';

/**
 * In BAL3Last the rows lie at -22, 0 and 22; the second tick gives no y, as its row is the middle
 * one. The third row has a plain circle at the same x of -17, so the marks line up.
 */
const tint = tints.activation;

/** A card to hold on to when it rains. */
export const BAL3Screen0 = (props: DrawingProps) => (
  <Stage tint={tint} kind={1} {...props}>
    <RainCloud x={62} y={56} scale={0.8} />
    <Person {...gita} x={134} y={240} scale={0.92} mood="calm" look={0.7} left="heart" right="offer" />
    <Note x={216} y={92} turn={8}>
      <Sun y={-14} scale={0.6} />
      <Lines x={-20} y={14} widths={[40, 28]} />
    </Note>
  </Stage>
);

/** A sun that smiles. */
export const BAL3HappyIcon = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Sun x={50} y={50} scale={1.65} />
    <Path
      d="M35 45q4 -5 8 0M57 45q4 -5 8 0M39 57Q50 68 61 57"
      stroke={ink}
      strokeWidth={3.4}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Picture>
);

/** Some of it was done, and something has grown. */
export const BAL3Last = (props: DrawingProps) => (
  <Stage tint={tint} {...props}>
    <Note x={206} y={100} scale={1.5}>
      <Tick x={-17} y={-22} scale={0.55} />
      <Tick x={-17} scale={0.55} />
      <Circle cx={-17} cy={22} r={6.5} fill={cloth.sand} />
      {[-22, 0, 22].map((y) => (
        <Lines key={y} x={-3} y={y} widths={[24]} />
      ))}
    </Note>
    <Person {...manu} x={84} y={240} scale={0.92} mood="calm" look={0.7} right="heart" />
    <Pot x={216} y={240} scale={0.8} />
  </Stage>
);
