import { Blob, cloth, Cloud, Ground, Person, Picture, Pot, Sun, tints, type DrawingProps } from '../kit';

/** The cloud is real, and so is the sky behind it. */
export const MNTScreen2 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.negativeThoughts} kind={0} />
    <Ground colour={tints.negativeThoughts.soft} />
    <Sun x={236} y={66} scale={1.4} />
    <Cloud x={216} y={100} scale={1.2} colour="#9AA3C7" />
    <Pot x={232} y={240} kind="flower" />
    <Person
      x={80}
      y={240}
      scale={0.92}
      outfit="tee"
      hair="short"
      skin="brown"
      mood="smile"
      look={0.7}
      tilt={-6}
      colour={cloth.marigold}
      trim={cloth.indigo}
      left="down"
      right="point"
    />
  </Picture>
);
