import { cloth, Hills, Person, Phone, tints, type DrawingProps } from '../kit';
import { Bus, Hospital } from '../kit/film/Places';
import { Helpline } from '../kit/film/Sets';
import { Scene } from './cast';

/** The hospital lies beyond the hills, but a call reaches it at once. */
export const BB14Image = (props: DrawingProps) => (
  <Scene {...props}>
    <Hills x={0} y={238} colour={tints.barriers.main} />
    <Hospital x={240} y={194} scale={0.5} />
    <Bus x={166} y={240} scale={0.7} />
    <Person
      x={66}
      y={244}
      scale={0.86}
      hair="turban"
      wrap={cloth.marigold}
      moustache
      skin="deep"
      colour={cloth.cream}
      mood="speaking"
      look={0.7}
      right="phone"
    />
    <Phone x={85} y={58} scale={0.28} turn={14} />
    <Helpline number="14416" x={200} y={56} />
  </Scene>
);
