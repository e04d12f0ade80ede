import { Flame, Pan, paper, Steam, Tile, tints, type DrawingProps } from '../kit';

/** Something simmers. */
export const CSL3Cooking = (props: DrawingProps) => (
  <Tile tint={tints.calming} {...props}>
    <Steam x={44} y={38} scale={0.75} colour={paper} />
    <Flame x={44} y={92} scale={0.42} />
    <Pan x={44} y={74} scale={0.78} />
  </Tile>
);
