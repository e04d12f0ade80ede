import { cloth, Element, Heart, Person, Picture, Sky, tints, type DrawingProps } from '../kit';

/** Self-kindness, above its card: arms around oneself. */
export const SCACT3 = (props: DrawingProps) => (
  <Picture box={[300, 100]} {...props}>
    <Sky width={300} height={100} colour={tints.letters.pale} />
    <Person
      x={150}
      y={100}
      scale={0.7}
      pose="half"
      build="broad"
      outfit="kurta"
      hair="side"
      glasses
      mood="calm"
      tilt={8}
      colour={cloth.indigo}
      trim={cloth.marigold}
      left={[36, 44, -14, 34]}
      right={[36, 48, -14, 46]}
    />
    <Heart x={216} y={40} scale={0.9} />
    <Heart x={246} y={66} scale={0.6} colour={cloth.marigold} />
    <Element of="kindness" x={36} y={66} scale={0.86} />
  </Picture>
);
