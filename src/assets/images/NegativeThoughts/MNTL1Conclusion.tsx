import { cloth, Person, Stage, Sun, Tick, tints, Web, type DrawingProps } from '../kit';
import { trapFinder } from './cast';

/** The trap is seen, and she walks past it. */
export const MNTL1Conclusion = (props: DrawingProps) => (
  <Stage tint={tints.negativeThoughts} {...props}>
    <Web x={72} y={112} scale={1.1} colour={cloth.lilac} />
    <Tick x={100} y={146} scale={1.2} />
    <Sun x={252} y={62} scale={0.8} />
    <Person
      {...trapFinder}
      x={182}
      y={240}
      scale={0.92}
      pose="walk"

      mood="smile"
      look={0.7}
    />
  </Stage>
);
