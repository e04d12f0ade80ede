import { cloth, Heart, Person, Rug, Stage, tints, type DrawingProps } from '../kit';

/** A child is comforted. */
export const CSL3Intro1 = (props: DrawingProps) => (
  <Stage tint={tints.calming} kind={1} {...props}>
    <Rug x={150} y={236} />
    <Person
      x={120}
      y={240}
      scale={1.2}
      pose="floor"
      outfit="sari"
      hair="bun"
      bindi
      mood="calm"
      tilt={10}
      look={0.6}
      colour={cloth.teal}
      left="lap"
      right={[44, 48, 66, 56]}
    />
    <Person
      x={190}
      y={242}
      scale={0.72}
      pose="floor"
      build="child"
      outfit="tee"
      hair="short"
      mood="tears"
      tilt={-12}
      lean={-8}
      colour={cloth.marigold}
      left="lap"
      right="lap"
    />
    <Heart x={206} y={76} scale={1.3} />
  </Stage>
);
