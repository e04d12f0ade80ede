import { Blob, Clock, cloth, Cooker, Ground, Person, Picture, Pot, Table, tints, type DrawingProps } from '../kit';

/** Steam builds up, and somebody notices it in time. */
export const MAL1TestBuddy = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.anger} kind={2} />
    <Clock x={250} y={66} colour={cloth.indigo} />
    <Ground colour={tints.anger.soft} />
    <Person
      x={104}
      y={240}
      scale={0.98}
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
  </Picture>
);
