import { cloth, paper, Person, Stage, Tangle, Thought, tints, Web, type DrawingProps } from '../kit';
import { trapFinder } from './cast';

/** A thought has flown into the web. */
export const MNTL1Intro = (props: DrawingProps) => (
  <Stage tint={tints.negativeThoughts} kind={2} {...props}>
    <Web x={202} y={104} scale={1.9} colour={cloth.lilac} />
    <Thought x={170} y={138} scale={0.8} colour={cloth.slate}>
      <Tangle colour={paper} />
    </Thought>
    <Person
      {...trapFinder}
      x={100}
      y={240}
      scale={1.1}
      pose="floor"

      mood="worried"
      look={0.6}

      left="lap"
      right="chin"
    />
  </Stage>
);
