import { Path } from 'react-native-svg';
import { cloth, Person, Stage, tints, type DrawingProps } from '../kit';

/** A hand on the belly feels the breath come and go. */
export const CSL2Intro9 = (props: DrawingProps) => (
  <Stage tint={tints.calming} kind={2} {...props}>
    <Person
      x={150}
      y={242}
      scale={1.25}
      pose="floor"
      outfit="kurta"
      hair="side"
      skin="brown"
      mood="calm"
      colour={cloth.indigo}
      left="knee"
      right="belly"
    />
    <Path
      d="M40 84q14 -10 28 0t28 0M52 104q11 -8 22 0t22 0M204 84q14 -10 28 0t28 0M204 104q11 -8 22 0t22 0"
      stroke={tints.calming.main}
      strokeWidth={3.4}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Stage>
);
