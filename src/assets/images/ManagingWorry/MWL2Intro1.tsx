import { Clock, cloth, Person, Stage, Table, Tangle, tints, type DrawingProps } from '../kit';

/** Not now: the worry waits on a stool under the clock. */
export const MWL2Intro1 = (props: DrawingProps) => (
  <Stage tint={tints.worry} {...props}>
    <Clock x={222} y={78} scale={1.7} colour={cloth.indigo} />
    <Table x={222} y={240} width={70} height={50} />
    <Tangle x={220} y={170} scale={1.2} colour={cloth.terracotta} />
    <Person
      x={96}
      y={240}
      scale={0.92}
      outfit="sari"
      hair="bun"
      bindi
      mood="smile"
      look={0.6}
      colour={cloth.teal}
      trim={cloth.marigold}
      left="belly"
      right="wave"
    />
  </Stage>
);
