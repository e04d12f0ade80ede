import { cloth, Cloud, Hills, lighten, Person, Plant, Stage, Sun, tints, Umbrella, type DrawingProps } from '../kit';

/** The umbrella is ready while the sun still shines. */
export const CrisisSecondEndingImage = (props: DrawingProps) => (
  <Stage tint={tints.crisis} kind={2} {...props}>
    <Sun x={56} y={62} />
    <Hills y={240} colour={tints.crisis.main} />
    <Cloud x={256} y={136} scale={0.55} colour={lighten(cloth.slate, 0.4)} />
    <Umbrella x={186} y={126} scale={0.92} turn={-8} colour={cloth.terracotta} />
    <Person
      x={142}
      y={244}
      scale={0.78}
      pose="walk"
      outfit="shirt"
      hair="curly"
      skin="deep"
      mood="smile"
      look={0.4}
      colour={cloth.marigold}
      trim={cloth.indigo}
      right="offer"
    />
    <Plant x={44} y={244} kind="flower" scale={0.8} />
  </Stage>
);
