import { cloth, Cloud, Person, Rain, Stage, tints, Umbrella, type DrawingProps } from '../kit';

/** A worry that did its job: it rains, and he has his umbrella. */
export const MWL1Intro1 = (props: DrawingProps) => (
  <Stage tint={tints.worry} {...props}>
    <Cloud x={58} y={56} colour="#9AA3C7" />
    <Rain x={52} y={84} />
    <Rain x={60} y={124} />
    <Cloud x={252} y={76} scale={0.8} colour="#9AA3C7" />
    <Rain x={250} y={102} />
    <Rain x={244} y={146} />
    <Umbrella x={164} y={122} />
    <Person
      x={140}
      y={240}
      scale={0.72}
      pose="walk"
      outfit="shirt"
      hair="side"
      moustache
      mood="smile"
      look={0.5}
      colour={cloth.terracotta}
      trim={cloth.slate}
      right={[40, 46, 34, 24]}
    />
  </Stage>
);
