import { cloth, Mirror, Person, Picture, tints, type DrawingProps } from '../kit';

/** Somebody looks at themselves with a friendly eye. */
export const SDExploreImage = (props: DrawingProps) => (
  <Picture box={[140, 140]} {...props}>
    <Person
      x={54}
      y={140}
      pose="half"
      outfit="salwar"
      hair="plait"
      mood="calm"
      look={0.9}
      colour={cloth.terracotta}
      trim={tints.selfDiscovery.soft}
      right={[40, 52, 52, 28]}
      left="belly"
    />
    <Mirror x={112} y={66} scale={0.56} turn={10} />
  </Picture>
);
