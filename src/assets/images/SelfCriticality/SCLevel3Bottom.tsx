import { cloth, elementColours, Person, Plant, Stage, tints, type DrawingProps } from '../kit';
import { Pouring } from '../kit/film/Things';

/** Three flowers, one for each element, and somebody who waters them. */
export const SCLevel3Bottom = (props: DrawingProps) => (
  <Stage tint={tints.selfCriticality} {...props}>
    {Object.values(elementColours).map((colour, at) => (
      <Plant key={colour} x={156 + at * 46} y={242} kind="flower" scale={1.3 + (at % 2) * 0.25} bloom={colour} />
    ))}
    <Person
      x={72}
      y={242}
      scale={0.88}
      outfit="sari"
      hair="plait"
      bindi
      skin="deep"
      look={0.7}
      tilt={8}
      colour={cloth.indigo}
      left="hip"
      right={[40, 46, 60, 50]}
    />
    <Pouring x={140} y={118} scale={1.2} />
  </Stage>
);
