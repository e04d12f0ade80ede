import { Bubble, cloth, Question, Tick, Tile, tints, type DrawingProps } from '../kit';

/** What people say, and what is true. */
export const MythFactIcon = (props: DrawingProps) => (
  <Tile tint={tints.selfDiscovery} {...props}>
    <Bubble x={30} y={62} width={44} height={36} colour={cloth.indigo}>
      <Question scale={0.66} y={-2} colour="#FFFFFF" />
    </Bubble>
    <Bubble x={70} y={90} width={44} height={36} flip>
      <Tick scale={0.95} />
    </Bubble>
  </Tile>
);
