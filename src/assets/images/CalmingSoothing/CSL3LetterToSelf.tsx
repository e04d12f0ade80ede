import { Envelope, Pen, Tile, tints, type DrawingProps } from '../kit';

/** A letter, sealed with a heart. */
export const CSL3LetterToSelf = (props: DrawingProps) => (
  <Tile tint={tints.calming} {...props}>
    <Envelope x={48} y={54} turn={-8} scale={0.92} />
    <Pen x={72} y={52} turn={26} scale={0.9} />
  </Tile>
);
