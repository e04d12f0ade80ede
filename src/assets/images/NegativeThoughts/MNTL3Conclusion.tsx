import { Cloud, Jar, Person, Pot, Stage, Sun, tints, type DrawingProps } from '../kit';
import { untangler } from './cast';

/** The sky has cleared a little. */
export const MNTL3Conclusion = (props: DrawingProps) => (
  <Stage tint={tints.negativeThoughts} kind={2} {...props}>
    <Sun x={226} y={70} scale={1.3} />
    <Cloud x={56} y={72} scale={0.6} colour="#B9BFDA" />
    <Pot x={240} y={240} kind="flower" />
    <Jar x={58} y={240} scale={0.55} holds={1} />
    <Person
      {...untangler}
      x={146}
      y={240}
      scale={0.92}

      mood="smile"
      look={0.4}

      left="down"
      right="heart"
    />
  </Stage>
);
