import { Blob, Bubble, cloth, Heart, Lines, paper, Person, Picture, tints, type DrawingProps } from '../kit';

/** Kind words, said to oneself. */
export const CSL3Frame = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.calming} />
    <Person
      x={112}
      y={244}
      scale={1.5}
      pose="half"
      outfit="salwar"
      hair="long"
      skin="deep"
      mood="calm"
      tilt={6}
      colour={cloth.marigold}
      trim={cloth.maroon}
      left="belly"
      right="heart"
    />
    <Bubble x={206} y={122} width={100} height={62} colour={tints.calming.deep}>
      <Heart x={-26} scale={1.05} />
      <Lines x={-2} y={-9} widths={[38, 30, 36]} colour={paper} />
    </Bubble>
  </Picture>
);
