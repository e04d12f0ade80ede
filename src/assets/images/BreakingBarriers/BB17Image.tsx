import { cloth, Person, Phone, type DrawingProps } from '../kit';
import { House } from '../kit/film/Places';
import { Plus } from '../kit/film/Things';
import { Scene } from './cast';

/** Help comes in by phone, and to the door. */
export const BB17Image = (props: DrawingProps) => (
  <Scene kind={2} {...props}>
    <House x={100} y={240} scale={1.9}>
      <Person
        y={0}
        scale={0.36}
        pose="half"
        outfit="salwar"
        hair="plait"
        colour={cloth.rose}
        mood="smile"
        look={0.8}
        right="phone"
      />
      <Phone x={8} y={-40} scale={0.12} turn={14} />
    </House>
    <Person
      x={244}
      y={244}
      scale={0.72}
      flip
      outfit="sari"
      hair="bun"
      bindi
      skin="brown"
      colour={cloth.rose}
      trim={cloth.maroon}
      mood="smile"
      look={0.9}
      right="wave"
    />
    <Plus x={268} y={182} scale={0.8} />
  </Scene>
);
