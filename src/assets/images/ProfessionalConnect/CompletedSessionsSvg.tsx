import { Circle } from 'react-native-svg';
import { cloth, Envelope, Picture, Tick, tints, type DrawingProps } from '../kit';

/** Letters that were answered, and are kept. */
export const CompletedSessionsSvg = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Circle cx={50} cy={50} r={48} fill={tints.professional.soft} />
    <Envelope x={44} y={42} turn={-12} scale={0.72} seal={cloth.teal} />
    <Envelope x={50} y={56} turn={4} scale={0.76} />
    <Tick x={76} y={74} scale={0.8} />
  </Picture>
);
