import { Circle, G } from 'react-native-svg';
import { Blob, cloth, paper, Person, Picture, tints, Words, type DrawingProps } from '../kit';

/** Counting backwards, in threes. */
export const CSL2Intro8 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.calming} kind={1} />
    <Person
      x={104}
      y={244}
      scale={1.45}
      pose="half"
      outfit="kurta"
      hair="scarf"
      wrap={cloth.plum}
      mood="plain"
      look={0.7}
      colour={cloth.lilac}
      left="belly"
      right="offer"
    />
    {(
      [
        [176, 62, 50],
        [232, 96, 47],
        [246, 160, 44],
      ] as const
    ).map(([x, y, number]) => (
      <G key={number}>
        <Circle cx={x} cy={y} r={26} fill={tints.calming.deep} />
        <Words x={x} y={y} lines={[String(number)]} size={24} colour={paper} />
      </G>
    ))}
  </Picture>
);
