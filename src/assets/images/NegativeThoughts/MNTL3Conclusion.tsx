import { Blob, cloth, Cloud, Ground, Jar, Person, Picture, Pot, Sun, tints, type DrawingProps } from '../kit';

/** The sky has cleared a little. */
export const MNTL3Conclusion = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.negativeThoughts} kind={2} />
    <Ground colour={tints.negativeThoughts.soft} />
    <Sun x={226} y={70} scale={1.3} />
    <Cloud x={56} y={72} scale={0.6} colour="#B9BFDA" />
    <Pot x={240} y={240} kind="flower" />
    <Jar x={58} y={240} scale={0.55} holds={1} />
    <Person
      x={146}
      y={240}
      scale={0.92}
      outfit="kurta"
      hair="side"
      glasses
      mood="smile"
      look={0.4}
      colour={cloth.teal}
      trim={cloth.cream}
      left="down"
      right="heart"
    />
  </Picture>
);
