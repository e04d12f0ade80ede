import { Chair, cloth, Jar, Person, Stage, Table, tints, type DrawingProps } from '../kit';
import { jarKeeper } from './cast';

/** The thoughts are in the jar, and she can look at them from her chair. */
export const MNTL2Conclusion = (props: DrawingProps) => (
  <Stage tint={tints.negativeThoughts} kind={2} {...props}>
    <Chair x={88} y={238} colour={cloth.plum} />
    <Person
      {...jarKeeper}
      x={88}
      y={240}
      pose="chair"

      mood="calm"
      look={0.6}

      left="lap"
      right="heart"
    />
    <Table x={212} y={240} width={100} height={60} />
    <Jar x={212} y={177} scale={0.9} />
  </Stage>
);
