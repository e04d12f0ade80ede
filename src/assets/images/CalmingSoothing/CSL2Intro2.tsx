import { Rect } from 'react-native-svg';
import { cloth, Person, Picture, Pot, Sun, Tea, tints, Waves, type DrawingProps } from '../kit';

/** Somebody takes in what is around them: a flower, the sun, a song, tea. */
export const CSL2Intro2 = (props: DrawingProps) => (
  <Picture box={[300, 130]} {...props}>
    <Rect y={6} width={300} height={124} rx={40} fill={tints.calming.pale} />
    <Sun x={92} y={40} scale={0.8} />
    <Pot x={48} y={118} kind="flower" scale={1.2} />
    <Person
      x={150}
      y={130}
      scale={0.88}
      pose="half"
      outfit="tee"
      hair="bob"
      mood="smile"
      look={-0.7}
      colour={cloth.plum}
      left="offer"
      right="belly"
    />
    <Waves x={218} y={42} scale={0.6} colour={tints.calming.main} />
    <Tea x={244} y={116} scale={1.1} />
  </Picture>
);
