import { Rect } from 'react-native-svg';
import { cloth, Person, Picture, Question, Signpost, tints, type DrawingProps } from '../kit';
import { Hospital } from '../kit/film/Places';
import { Says } from '../kit/film/Sets';
import { Calendar, Tablets } from '../kit/film/Things';
import { Scene } from './cast';

/** One way leads to talking, the other to tablets. */
export const BB10First = (props: DrawingProps) => (
  <Scene kind={2} {...props}>
    <Person
      x={72}
      y={242}
      scale={0.88}
      outfit="salwar"
      hair="scarf"
      wrap={cloth.teal}
      colour={cloth.marigold}
      trim={cloth.teal}
      mood="plain"
      look={0.9}
      right="cheek"
    />
    <Signpost
      x={196}
      y={240}
      scale={1.5}
      colour={cloth.lilac}
      left={<Says x={-2} y={13} scale={0.4} />}
      right={<Tablets scale={0.55} turn={0} />}
    />
    <Question x={124} y={26} scale={1.2} />
  </Scene>
);

/** The things that people have questions about, in a row. */
export const BB10MultiChoice = (props: DrawingProps) => (
  <Picture box={[300, 100]} {...props}>
    <Rect width={300} height={100} rx={50} fill={tints.barriers.pale} />
    <Tablets x={48} y={52} />
    <Question x={96} y={50} colour={cloth.indigo} />
    <Calendar x={150} y={52} scale={0.66} days="ccccscscssss" />
    <Question x={204} y={50} colour={cloth.indigo} />
    <Hospital x={252} y={74} scale={0.42} />
  </Picture>
);
