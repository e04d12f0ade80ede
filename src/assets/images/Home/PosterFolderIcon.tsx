/*
 * Draws a Folder holding a Note with Sun and Hills on it; the nesting keeps the little landscape
 * on its sheet.
 */
import { cloth, Folder, Hills, Note, Sun, Tile, tints, type DrawingProps } from '../kit';

export const PosterFolderIcon = (props: DrawingProps) => (
  <Tile tint={tints.activation} {...props}>
    <Folder x={50} y={56} colour={cloth.leaf}>
      <Note x={2} y={-12} scale={0.86} turn={4} colour="#D9EFF6">
        <Sun x={12} y={-24} scale={0.4} />
        <Hills x={-29} y={4} scale={0.193} />
      </Note>
    </Folder>
  </Tile>
);
