import { Circle, Path } from 'react-native-svg';
import { Picture, tints, type DrawingProps } from '../kit';

const dots = Array.from({ length: 11 }, (_, at) => 30 + at * 24);

/** Dots with one line woven around them, as on a doorstep: the beginning of a letter. */
export const Dots = (props: DrawingProps) => {
  const { main, deep } = tints.selfCriticality;
  const weave = (up: 1 | -1) =>
    `M18 20${dots.map((x, at) => `Q${x} ${20 + (at % 2 ? -up : up) * 22} ${x + 12} 20`).join('')}`;
  return (
    <Picture box={[300, 40]} {...props}>
      <Path d={`${weave(1)}${weave(-1)}`} stroke={main} strokeWidth={2.4} strokeLinecap="round" fill="none" />
      {dots.map((x) => (
        <Circle key={x} cx={x} cy={20} r={3} fill={deep} />
      ))}
    </Picture>
  );
};
