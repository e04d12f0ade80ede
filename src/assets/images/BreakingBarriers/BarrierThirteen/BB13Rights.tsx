import { Path } from 'react-native-svg';
import { Blob, cloth, Ground, Note, Person, Picture, tints, type DrawingProps } from '../../kit';
import { Padlock } from '../../kit/film/Things';

/** The law keeps her file under lock. */
export const BB13Rights = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.barriers} kind={2} />
    <Ground colour={tints.barriers.soft} />
    <Person
      x={70}
      y={242}
      scale={0.88}
      outfit="salwar"
      hair="long"
      colour={cloth.leaf}
      mood="smile"
      look={0.9}
      left="hip"
      right="offer"
    />
    <Path d="M204 44L272 68V130C272 176 240 204 204 220C168 204 136 176 136 130V68z" fill={tints.barriers.main} />
    <Note x={204} y={124} />
    <Padlock x={226} y={156} />
  </Picture>
);
