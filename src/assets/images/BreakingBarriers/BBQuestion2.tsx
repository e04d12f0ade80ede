import { cloth, Door, Person, Question, Thought, tints, type DrawingProps } from '../kit';
import { Scene } from './cast';

/** The next door stands open, and need not be taken today. */
export const BBQuestion2 = (props: DrawingProps) => (
  <Scene kind={1} {...props}>
    <Door x={226} y={240} scale={1.1} colour={tints.barriers.main} />
    <Person
      x={84}
      y={242}
      scale={0.8}
      outfit="shirt"
      hair="side"
      mood="plain"
      look={0.9}
      colour={cloth.teal}
      right="cheek"
    />
    <Thought colour={tints.barriers.soft} x={116} y={78} scale={0.8}>
      <Question />
    </Thought>
  </Scene>
);
