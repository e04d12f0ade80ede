import { Path } from 'react-native-svg';
import { At, cloth, elementColours, Person, Picture, Plant, tints, type DrawingProps } from '../kit';

const { pale, soft } = tints.selfCriticality;

/** Three flowers, one for each element, and somebody who waters them: a strip for the foot of a page. */
export const SCLevel3Bottom = (props: DrawingProps) => (
  <Picture box={[390, 170]} {...props}>
    <Path d="M0 170V112Q90 80 190 108T390 98V170z" fill={pale} />
    <Path d="M0 170V146Q110 130 210 142T390 136V170z" fill={soft} />
    {Object.values(elementColours).map((colour, at) => (
      <Plant
        key={colour}
        x={238 + at * 52}
        y={150 - at * 2}
        kind="flower"
        scale={1.35 + (at % 2) * 0.25}
        bloom={colour}
      />
    ))}
    <Person
      x={112}
      y={156}
      scale={0.64}
      outfit="sari"
      hair="plait"
      bindi
      skin="deep"
      mood="smile"
      look={0.7}
      tilt={8}
      colour={cloth.indigo}
      trim={cloth.marigold}
      left="hip"
      right={[44, 44, 66, 40]}
    />
    <At x={172} y={68}>
      <Path d="M-12 -8H10L13 16H-14z" fill={cloth.terracotta} />
      <Path
        d="M10 10L30 -8M-10 -8Q-2 -22 8 -8"
        stroke={cloth.terracotta}
        strokeWidth={4}
        strokeLinecap="round"
        fill="none"
      />
      <Path
        d="M34 -4q7 8 7 18M29 -2q4 9 3 20M38 -8q11 8 12 20"
        stroke={cloth.sky}
        strokeWidth={2.4}
        strokeLinecap="round"
        fill="none"
      />
    </At>
    <Plant x={34} y={154} kind="grass" />
    <Plant x={366} y={148} kind="grass" scale={0.8} />
  </Picture>
);
