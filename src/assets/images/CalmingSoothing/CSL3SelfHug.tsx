import { cloth, Heart, Person, Tile, tints, type DrawingProps } from '../kit';

/** Arms around oneself. */
export const CSL3SelfHug = (props: DrawingProps) => (
  <Tile tint={tints.calming} {...props}>
    <Person
      x={46}
      y={100}
      scale={0.68}
      pose="half"
      outfit="tee"
      hair="curly"
      skin="brown"
      mood="calm"
      tilt={8}
      colour={cloth.rose}
      left={[36, 50, -20, 22]}
      right={[36, 54, -22, 30]}
    />
    <Heart x={82} y={22} scale={0.6} />
  </Tile>
);
