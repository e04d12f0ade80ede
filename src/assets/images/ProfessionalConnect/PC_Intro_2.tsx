import { Bubble, Clock, cloth, Heart, Note, paper, Person, Stage, Table, Tea, tints, type DrawingProps } from '../kit';
import { therapist } from './cast';

/** A therapist has read the note, and her reply is coming. */
export const PC_Intro_2 = (props: DrawingProps) => (
  <Stage tint={tints.professional} kind={1} {...props}>
    <Person
      {...therapist}
      x={112}
      y={192}
      scale={1.16}
      pose="half"

      mood="smile"
      look={0.4}

      trim={cloth.marigold}
      left="lap"
      right="offer"
    />
    <Note x={186} y={112} turn={8} scale={0.6} />
    <Bubble x={206} y={76} width={76} height={40} colour={tints.professional.main}>
      <Heart scale={0.8} colour={paper} />
    </Bubble>
    <Table x={150} y={240} width={256} height={52} closed />
    <Tea x={196} y={184} scale={0.84} />
    <Clock x={52} y={70} scale={0.9} />
  </Stage>
);
