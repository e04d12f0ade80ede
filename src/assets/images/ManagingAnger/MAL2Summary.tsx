import { Circle, Path } from 'react-native-svg';
import { Blob, cloth, Element, Ground, lighten, paper, Person, Picture, Shoe, tints, type DrawingProps } from '../kit';

/** Three ways to cool down: a bubble, a shoe and a breath. */
export const MAL2Summary = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.anger} kind={1} />
    <Ground colour={tints.anger.soft} />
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
    <Circle cx={62} cy={104} r={32} fill={lighten(cloth.sky, 0.6)} stroke={cloth.sky} strokeWidth={3} />
    <Path
      d="M41 98A22 22 0 0 1 56 83"
      stroke={paper}
      strokeWidth={5}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Circle cx={150} cy={42} r={33} fill={lighten(cloth.moss, 0.6)} />
    <Shoe x={151} y={42} scale={0.5} />
    <Element of="mindfulness" x={238} y={104} scale={1.36} />
  </Picture>
);
