import { cloth, paper, Person, Sack, Stage, Tangle, tints, type DrawingProps } from '../kit';

/** Worry is a load that one carries all day. */
export const MWL1Intro3 = (props: DrawingProps) => (
  <Stage tint={tints.worry} kind={2} {...props}>
    <Sack x={140} y={92} scale={1.1} />
    <Tangle x={98} y={128} scale={0.9} colour={paper} />
    <Person
      x={160}
      y={240}
      scale={0.92}
      pose="walk"
      lean={10}
      outfit="salwar"
      hair="bun"
      mood="sad"
      look={0.6}
      colour={cloth.rose}
      trim={cloth.maroon}
      left="heart"
      right="down"
    />
  </Stage>
);
