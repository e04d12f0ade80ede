import { Circle, G } from 'react-native-svg';
import { Blob, cloth, Lines, Note, Person, Picture, tints, type DrawingProps } from '../kit';

/** Five questions wait. */
export const MAL1TestIntroRep = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.anger} kind={2} />
    <Person
      x={96}
      y={244}
      scale={1.4}
      pose="half"
      outfit="tee"
      hair="curly"
      skin="deep"
      mood="plain"
      look={0.8}
      colour={cloth.teal}
      left="belly"
      right="chin"
    />
    <Note x={220} y={132} scale={1.5} turn={6}>
      {[-26, -13, 0, 13, 26].map((y) => (
        <G key={y}>
          <Circle cx={-19} cy={y} r={4} stroke={tints.anger.main} strokeWidth={1.8} fill="none" />
          <Lines x={-8} y={y} widths={[28]} />
        </G>
      ))}
    </Note>
  </Picture>
);
