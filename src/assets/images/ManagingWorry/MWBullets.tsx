import { Clock, cloth, Lens, Note, Pen, Tangle, Tile, tints, type DrawingProps } from '../kit';

/** Choose a time. */
export const MWBullet1 = (props: DrawingProps) => (
  <Tile tint={tints.worry} {...props}>
    <Clock x={50} y={50} scale={1.7} colour={cloth.indigo} />
  </Tile>
);

/** Note it down. */
export const MWBullet2 = (props: DrawingProps) => (
  <Tile tint={tints.worry} {...props}>
    <Note x={46} y={50} scale={0.85} />
    <Pen x={66} y={66} turn={28} />
  </Tile>
);

/** Think it over. */
export const MWBullet3 = (props: DrawingProps) => (
  <Tile tint={tints.worry} {...props}>
    <Lens x={56} y={44} scale={0.9} colour={cloth.indigo}>
      <Tangle scale={0.8} colour={cloth.terracotta} />
    </Lens>
  </Tile>
);
