import { Circle } from 'react-native-svg';
import { At, cloth, paper, Person, Question, Stage, tints, type DrawingProps } from '../kit';

/** One question leads to the next, all the way round. */
export const MWL1Intro2 = (props: DrawingProps) => (
  <Stage tint={tints.worry} kind={1} {...props}>
    <Circle
      cx={150}
      cy={112}
      r={88}
      stroke={tints.worry.main}
      strokeWidth={3}
      strokeDasharray="2 9"
      strokeLinecap="round"
      fill="none"
    />
    {[
      [64, 128],
      [86, 52],
      [150, 24],
      [214, 52],
      [236, 128],
    ].map(([x, y]) => (
      <At key={x} x={x} y={y}>
        <Circle r={20} fill={cloth.indigo} />
        <Question y={-1} scale={0.72} colour={paper} />
      </At>
    ))}
    <Person
      x={150}
      y={240}
      scale={1.05}
      pose="floor"
      outfit="kurta"
      hair="curly"
      skin="deep"
      mood="worried"
      colour={cloth.leaf}
      trim={cloth.cream}
      left="temple"
      right="temple"
    />
  </Stage>
);
