import {
  Blob,
  Bubble,
  Clock,
  cloth,
  Ground,
  Heart,
  Note,
  paper,
  Person,
  Picture,
  Table,
  Tea,
  tints,
  type DrawingProps,
} from '../kit';

/** A therapist has read the note, and her reply is coming. */
export const PC_Intro_2 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.professional} kind={1} />
    <Person
      x={112}
      y={192}
      scale={1.16}
      pose="half"
      outfit="sari"
      hair="bun"
      glasses
      bindi
      skin="brown"
      mood="smile"
      look={0.4}
      colour={cloth.plum}
      trim={cloth.marigold}
      left="lap"
      right="offer"
    />
    <Note x={186} y={112} turn={8} scale={0.6} />
    <Bubble x={206} y={76} width={76} height={40} colour={tints.professional.main}>
      <Heart scale={0.8} colour={paper} />
    </Bubble>
    <Ground colour={tints.professional.soft} />
    <Table x={150} y={240} width={256} height={52} />
    <Tea x={196} y={184} scale={0.84} />
    <Clock x={52} y={70} scale={0.9} />
  </Picture>
);
