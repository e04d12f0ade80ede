import { Circle } from 'react-native-svg';
import { Note, Pen, Picture, tints, type DrawingProps } from '../kit';

/** A sheet and a pen. */
export const NoteSharingSession = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Circle cx={50} cy={50} r={48} fill={tints.professional.soft} />
    <Note x={46} y={50} turn={-8} scale={0.8} />
    <Pen x={66} y={66} turn={30} scale={0.9} />
  </Picture>
);
