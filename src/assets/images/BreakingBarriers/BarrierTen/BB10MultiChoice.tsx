import { Rect } from 'react-native-svg';
import { cloth, Picture, Question, tints, type DrawingProps } from '../../kit';
import { Hospital } from '../../kit/film/Places';
import { Calendar, Tablets } from '../../kit/film/Things';

/** The things that people have questions about, in a row. */
export const BB10MultiChoice = (props: DrawingProps) => (
  <Picture box={[300, 100]} {...props}>
    <Rect width={300} height={100} rx={50} fill={tints.barriers.pale} />
    <Tablets x={48} y={52} />
    <Question x={96} y={50} colour={cloth.indigo} />
    <Calendar x={150} y={52} scale={0.66} days="ccccscscssss" />
    <Question x={204} y={50} colour={cloth.indigo} />
    <Hospital x={252} y={74} scale={0.42} />
  </Picture>
);
