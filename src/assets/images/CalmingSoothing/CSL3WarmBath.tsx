import { Bucket, paper, Steam, Tile, tints, type DrawingProps } from '../kit';

/** A bucket of warm water. */
export const CSL3WarmBath = (props: DrawingProps) => (
  <Tile tint={tints.calming} {...props}>
    <Steam x={44} y={34} scale={0.75} colour={paper} />
    <Bucket x={44} y={88} scale={0.82} />
  </Tile>
);
