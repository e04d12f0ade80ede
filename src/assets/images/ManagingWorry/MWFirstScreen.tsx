import { Circle } from 'react-native-svg';
import { Clock, cloth, Person, Rug, Stage, tints, Window, type DrawingProps } from '../kit';

/** Awake at night. The dots lead up to the thought that stands above the drawing. */
export const MWFirstScreen = (props: DrawingProps) => (
  <Stage tint={tints.worry} kind={2} {...props}>
    <Window x={228} y={122} night colour={cloth.indigo} />
    <Clock x={52} y={110} colour={cloth.indigo} />
    <Rug x={134} y={240} colour={cloth.indigo} />
    <Person
      x={132}
      y={238}
      scale={1.1}
      pose="floor"
      outfit="tee"
      hair="plait"
      skin="brown"
      mood="worried"
      tilt={-5}
      colour={cloth.teal}
      trim={cloth.slate}
      left="cheek"
      right="lap"
    />
    <Circle cx={140} cy={46} r={5} fill={tints.worry.main} />
    <Circle cx={150} cy={30} r={7} fill={tints.worry.main} />
    <Circle cx={164} cy={11} r={10} fill={tints.worry.main} />
  </Stage>
);
