import { cloth, Person, type DrawingProps } from '../kit';
import { Hospital } from '../kit/film/Places';
import { Rupee, Tablets } from '../kit/film/Things';
import { Scene } from './cast';

/** At the government hospital, one coin goes a long way. */
export const BB15Image = (props: DrawingProps) => (
  <Scene kind={1} {...props}>
    <Hospital x={204} y={238} scale={1.05} />
    <Person
      x={58}
      y={244}
      scale={0.86}
      outfit="sari"
      hair="plait"
      bindi
      colour={cloth.teal}
      mood="smile"
      look={0.9}
      right="offer"
    />
    <Rupee x={116} y={92} scale={0.75} />
    <Tablets x={246} y={68} />
  </Scene>
);
