import { Blob, cloth, Ground, Person, Picture, Plant, tints, Tree, type DrawingProps } from '../kit';

/** An easy walk, and a stretch under the tree. */
export const MAL2PhysicalActivity = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.anger} kind={1} />
    <Ground colour={tints.anger.soft} />
    <Tree x={180} y={236} scale={0.9} />
    <Person
      x={64}
      y={242}
      scale={0.76}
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
      x={246}
      y={244}
      scale={0.7}
      outfit="salwar"
      hair="bun"
      mood="calm"
      lean={8}
      colour={cloth.rose}
      trim={cloth.cream}
      left="high"
      right="high"
    />
    <Plant x={128} y={242} kind="grass" />
  </Picture>
);
