import { Ellipse, Path } from 'react-native-svg';
import { Blob, cloth, Flame, lighten, Person, Phone, Picture, Thought, tints, type DrawingProps } from '../kit';

/** A thought lights the match. */
export const MAMatchStickIllustration = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.anger} kind={2} />
    <Person
      x={84}
      y={244}
      scale={1.25}
      pose="half"
      outfit="salwar"
      hair="bob"
      mood="angry"
      look={0.6}
      colour={cloth.teal}
      left="belly"
      right="offer"
    />
    <Phone x={168} y={160} scale={0.46} turn={12} />
    <Thought x={156} y={136} scale={1.45} colour={lighten(cloth.lilac, 0.45)}>
      <Path
        d="M-22 18L26 4"
        stroke="#A8745A"
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
      <Flame x={29} y={11} scale={0.86} />
      <Ellipse cx={28} cy={4} rx={6} ry={4.6} fill={cloth.maroon} />
    </Thought>
  </Picture>
);
