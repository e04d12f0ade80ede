import { Circle, Path } from 'react-native-svg';
import { cloth, Note, Pen, Picture, Question, Tick, tints, type DrawingProps } from '../kit';

/** A slip with questions on it, to take along. */
export const TipsQuestion = (props: DrawingProps) => (
  <Picture box={[120, 100]} {...props}>
    <Circle cx={60} cy={50} r={48} fill={tints.barriers.soft} />
    <Note x={56} y={50} turn={-5}>
      <Question x={-18} y={-18} scale={0.5} colour={cloth.indigo} />
      <Tick x={-18} y={4} scale={0.55} />
      <Tick x={-18} y={24} scale={0.55} />
      <Path d="M-4 -18h26M-4 4h26M-4 24h18" stroke={cloth.slate} strokeWidth={3} strokeLinecap="round" />
    </Note>
    <Pen x={92} y={76} turn={24} scale={0.9} />
  </Picture>
);
