/*
 * Draws a tilted Note with two verses, of three lines and two, and a Bloom over its lower corner.
 */
import { Bloom, cloth, Lines, Note, Tile, tints, type DrawingProps } from '../kit';

export const PoemIcon = (props: DrawingProps) => (
  <Tile tint={tints.letters} {...props}>
    <Note x={48} y={50} turn={-5}>
      <Lines x={-20} y={-24} widths={[30, 38, 24]} />
      <Lines x={-20} y={8} widths={[34, 26]} />
    </Note>
    <Bloom x={72} y={74} scale={1.3} colour={cloth.rose} />
  </Tile>
);
