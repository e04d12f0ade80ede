import { cloth, Cloud, lighten, Person, Plant, Rain, Stage, tints, Umbrella, type DrawingProps } from '../kit';

/** In the middle of the downpour, somebody holds an umbrella over you. */
export const CCIntroImage = (props: DrawingProps) => (
  <Stage tint={tints.crisis} {...props}>
    <Cloud x={56} y={44} colour={cloth.slate} />
    <Rain x={48} y={68} />
    <Rain x={38} y={104} />
    <Rain x={44} y={142} scale={0.8} />
    <Cloud x={250} y={34} scale={0.8} colour={lighten(cloth.slate, 0.4)} />
    <Rain x={266} y={56} scale={0.8} />
    <Umbrella x={160} y={122} colour={cloth.terracotta} />
    <Person
      x={122}
      y={242}
      scale={0.92}
      pose="knees"
      outfit="tee"
      hair="short"
      skin="brown"
      mood="sad"
      tilt={8}
      colour={cloth.indigo}
      trim={cloth.slate}
      left="lap"
      right="lap"
    />
    <Person
      x={206}
      y={242}
      scale={0.76}
      outfit="salwar"
      hair="plait"
      mood="smile"
      look={-0.7}
      tilt={-8}
      colour={cloth.teal}
      left={[40, 44, 58, 30]}
    />
    <Plant x={270} y={242} kind="flower" scale={0.8} />
  </Stage>
);
