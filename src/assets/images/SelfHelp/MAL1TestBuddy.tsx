import { Clock, cloth, Cooker, Person, Pot, Stage, Table, tints, type DrawingProps } from '../kit';

/** Steam builds up, and somebody notices it in time. */
export const MAL1TestBuddy = (props: DrawingProps) => (
  <Stage tint={tints.anger} kind={2} {...props}>
    <Clock x={250} y={66} colour={cloth.indigo} />
    <Person
      x={104}
      y={240}
      scale={0.92}
      build="broad"
      outfit="shirt"
      hair="short"
      moustache
      skin="brown"
      mood="plain"
      look={0.9}
      tilt={4}
      colour={cloth.teal}
      left="hip"
      right="heart"
    />
    <Table x={214} y={240} width={124} height={78} />
    <Cooker x={206} y={117} scale={0.84} />
    <Pot x={262} y={158} kind="sprout" scale={0.6} />
  </Stage>
);
