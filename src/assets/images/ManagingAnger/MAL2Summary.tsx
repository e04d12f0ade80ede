import { Circle } from 'react-native-svg';
import { cloth, Element, lighten, Person, Shoe, Soap, Stage, tints, type DrawingProps } from '../kit';

/** Three ways to cool down: a bubble, a shoe and a breath. */
export const MAL2Summary = (props: DrawingProps) => (
  <Stage tint={tints.anger} kind={1} {...props}>
    <Person
      x={150}
      y={242}
      scale={0.98}
      pose="floor"
      outfit="tee"
      hair="short"
      moustache
      skin="brown"
      mood="calm"
      colour={cloth.teal}
      left="knee"
      right="knee"
    />
    <Soap x={62} y={104} scale={1.07} />
    <Circle cx={150} cy={42} r={33} fill={lighten(cloth.moss, 0.6)} />
    <Shoe x={151} y={42} scale={0.5} />
    <Element of="mindfulness" x={238} y={104} scale={1.36} />
  </Stage>
);
