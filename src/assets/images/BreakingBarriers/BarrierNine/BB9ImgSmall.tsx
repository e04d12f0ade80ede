import { Blob, cloth, Ground, Heart, Lines, Note, Pen, Person, Picture, tints, type DrawingProps } from '../../kit';

/** He writes down what he cannot say. */
export const BB9ImgSmall = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.barriers} />
    <Ground colour={tints.barriers.soft} />
    <Person
      x={104}
      y={240}
      scale={1.45}
      pose="half"
      outfit="shirt"
      hair="side"
      skin="wheat"
      colour={cloth.plum}
      mood="smile"
      look={0.8}
      right="offer"
    />
    <Note x={216} y={124} scale={1.2} turn={6}>
      <Heart y={-18} scale={0.7} />
      <Lines x={-21} y={4} widths={[42, 42, 26]} />
    </Note>
    <Pen x={250} y={196} turn={30} />
  </Picture>
);
