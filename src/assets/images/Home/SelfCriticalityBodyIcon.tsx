import { cloth, Heart, Person, Picture, type DrawingProps } from '../kit';

/** Arms around oneself: from the inner critic to the inner friend. */
export const SelfCriticalityBodyIcon = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Person
      x={46}
      y={100}
      scale={0.7}
      pose="half"
      outfit="salwar"
      hair="bob"
      mood="calm"
      tilt={8}
      left={[36, 44, -14, 34]}
      right={[36, 48, -14, 46]}
      colour={cloth.teal}
      trim={cloth.marigold}
    />
    <Heart x={84} y={28} scale={0.85} />
  </Picture>
);
