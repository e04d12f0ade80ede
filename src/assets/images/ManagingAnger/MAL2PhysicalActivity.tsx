import { cloth, Person, Plant, Stage, Sun, tints, type DrawingProps } from '../kit';

/** An easy walk, and a stretch in the sun. */
export const MAL2PhysicalActivity = (props: DrawingProps) => (
  <Stage tint={tints.anger} kind={1} {...props}>
    <Sun x={150} y={52} />
    <Person
      x={80}
      y={242}
      scale={0.84}
      pose="walk"
      outfit="shirt"
      hair="turban"
      wrap={cloth.marigold}
      beard
      mood="smile"
      look={-0.5}
      colour={cloth.teal}
      flip
    />
    <Person
      x={208}
      y={244}
      scale={0.8}
      outfit="salwar"
      hair="bun"
      mood="calm"
      lean={8}
      colour={cloth.rose}
      trim={cloth.cream}
      left="hip"
      right="high"
    />
    <Plant x={146} y={242} kind="grass" />
    <Plant x={266} y={242} kind="flower" />
  </Stage>
);
