import { Jar, Note, Person, Stage, Table, tints, type DrawingProps } from '../kit';
import { jarKeeper } from './cast';

/** The slip goes into the jar. */
export const MNTL2IntroJar = (props: DrawingProps) => (
  <Stage tint={tints.negativeThoughts} kind={1} {...props}>
    <Table x={204} y={240} width={110} height={44} />
    <Jar x={204} y={193} scale={0.9} open holds={2} />
    <Note x={192} y={74} scale={0.42} turn={22} />
    <Person
      {...jarKeeper}
      x={108}
      y={240}
      scale={0.92}

      mood="plain"
      look={0.7}

      left="down"
      right="point"
    />
  </Stage>
);
