import { Circle, Path } from 'react-native-svg';
import { cloth, Lines, Note, Pen, Picture, Plant, tints, type DrawingProps } from '../kit';

/** A card about oneself, half filled in. */
export const userProfileImage = (props: DrawingProps) => (
  <Picture box={[160, 160]} {...props}>
    <Circle cx={80} cy={82} r={70} fill={tints.home.pale} />
    <Plant x={128} y={146} scale={0.8} />
    <Note x={76} y={82} scale={1.32} turn={-5}>
      <Circle cx={0} cy={-14} r={15} fill={tints.home.soft} />
      <Circle cx={0} cy={-18} r={5.5} fill={cloth.indigo} />
      <Path d="M-10 -3C-10 -14 10 -14 10 -3A15 15 0 0 1 -10 -3z" fill={cloth.indigo} />
      <Lines x={-20} y={12} widths={[40, 28, 14]} />
    </Note>
    <Pen x={84} y={130} turn={42} scale={1.3} />
  </Picture>
);
