import { G } from 'react-native-svg';
import { Blob, cloth, Lines, Note, Person, Picture, Tick, tints, type DrawingProps } from '../kit';

/** All five are answered. */
export const MAL1TestIntroReport = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.anger} kind={1} />
    <Person
      x={96}
      y={244}
      scale={1.4}
      pose="half"
      outfit="tee"
      hair="curly"
      skin="deep"
      mood="smile"
      look={0.8}
      colour={cloth.teal}
      left="belly"
      right="heart"
    />
    <Note x={220} y={132} scale={1.5} turn={6}>
      {[-26, -13, 0, 13, 26].map((y) => (
        <G key={y}>
          <Tick x={-19} y={y} scale={0.38} />
          <Lines x={-8} y={y} widths={[28]} />
        </G>
      ))}
    </Note>
  </Picture>
);
