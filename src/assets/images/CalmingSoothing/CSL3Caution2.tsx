import { Blob, Bubble, cloth, Heart, paper, Person, Phone, Picture, tints, type DrawingProps } from '../kit';

/** Somebody reaches for the phone, and is answered. */
export const CSL3Caution2 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.calming} />
    <Person
      x={128}
      y={244}
      scale={1.5}
      pose="half"
      outfit="tee"
      hair="bob"
      mood="plain"
      tilt={5}
      colour={cloth.indigo}
      left="heart"
      right="phone"
    />
    <Phone x={160} y={80} scale={0.4} turn={16} />
    <Bubble x={222} y={110} width={70} height={52} colour={paper}>
      <Heart scale={1.2} />
    </Bubble>
  </Picture>
);
