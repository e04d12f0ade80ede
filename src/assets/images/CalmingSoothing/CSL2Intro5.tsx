import { Blob, cloth, Ground, lighten, Person, Picture, Plant, Sun, tints, type DrawingProps } from '../kit';

/** Step by step over the grass. */
export const CSL2Intro5 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.calming} kind={1} />
    <Sun x={236} y={62} />
    <Ground colour={lighten(cloth.leaf, 0.4)} />
    <Person
      x={146}
      y={240}
      scale={0.96}
      pose="walk"
      outfit="salwar"
      hair="plait"
      mood="calm"
      look={0.6}
      tilt={6}
      colour={cloth.rose}
      trim={cloth.cream}
    />
    {[36, 68, 100, 196, 228, 262].map((x) => (
      <Plant key={x} x={x} y={243} kind="grass" scale={0.9} />
    ))}
    <Plant x={246} y={238} kind="flower" bloom={cloth.marigold} />
  </Picture>
);
