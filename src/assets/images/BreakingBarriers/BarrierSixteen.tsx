import { Book, Clock, cloth, Person, Phone, type DrawingProps } from '../kit';
import { Bus } from '../kit/film/Places';
import { Briefcase, Meal } from '../kit/film/Things';
import { Scene } from './cast';

/** Work, meals, the bus and the clock all want her at once. */
export const BB16First = (props: DrawingProps) => (
  <Scene kind={1} {...props}>
    <Person
      x={150}
      y={244}
      scale={0.86}
      outfit="sari"
      hair="bun"
      bindi
      colour={cloth.indigo}
      mood="worried"
      left="wave"
      right="wave"
    />
    <Clock x={92} y={36} scale={1.1} />
    <Meal x={214} y={46} />
    <Briefcase x={52} y={118} />
    <Phone x={250} y={120} scale={0.6} turn={12} />
    <Bus x={58} y={238} scale={0.8} />
    <Book x={240} y={222} scale={0.7} />
  </Scene>
);
