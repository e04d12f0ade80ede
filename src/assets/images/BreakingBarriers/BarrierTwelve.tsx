import { cloth, Person, Pot, type DrawingProps } from '../kit';
import { Calendar } from '../kit/film/Things';
import { Scene } from './cast';

/** Week by week there are more bright days, though not only those. */
export const BB12Image = (props: DrawingProps) => (
  <Scene {...props}>
    <Person
      x={66}
      y={242}
      scale={0.88}
      outfit="tee"
      hair="bob"
      colour={cloth.terracotta}
      mood="plain"
      look={0.9}
      left="hip"
      right="point"
    />
    <Calendar x={206} y={116} scale={1.6} days="ccccccscsscs" />
    <Pot x={206} y={240} kind="sprout" scale={0.8} />
  </Scene>
);
