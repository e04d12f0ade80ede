/*
 * Draws a Note of three lines held in a Folder, with a Bloom written last so that it lies on top.
 */
import { Bloom, cloth, Folder, Lines, Note, Tile, tints, type DrawingProps } from '../kit';

export const PoemFolderIcon = (props: DrawingProps) => (
  <Tile tint={tints.letters} {...props}>
    <Folder x={50} y={56} colour={cloth.rose}>
      <Note x={-3} y={-10} scale={0.8} turn={-4}>
        <Lines x={-20} y={-28} widths={[30, 38, 24]} />
      </Note>
    </Folder>
    <Bloom x={50} y={70} scale={0.85} />
  </Tile>
);
