import { Circle, G, Path } from 'react-native-svg';

/**
 * The mark: one line drawn around a dot, as a kolam is, which is a "p", and somebody being held.
 * The word goes on with the same line. On the word's grid the small letters stand between 30 and 70.
 */
const p = 'M14 94V48A20 20 0 1 1 31 69.8';
const rest = 'M70 52H107A19 19 0 1 0 101.5 64M125 22V70M142 51a19 19 0 1 0 38 0a19 19 0 1 0 -38 0M198 70V50Q198 33 213 33M229 34V70M247 70V34M247 52Q247 33 262.5 33Q278 33 278 52V70';

interface MarkProps {
  line: string;
  dot: string;
}

const stroke = { fill: 'none', strokeWidth: 9, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export const Mark = ({ line, dot }: MarkProps) => (
  <G>
    <Path d={p} stroke={line} {...stroke} />
    <Circle cx={34} cy={49} r={6.5} fill={dot} />
  </G>
);

export const Word = ({ line, dot }: MarkProps) => (
  <G>
    <Mark line={line} dot={dot} />
    <Path d={rest} stroke={line} {...stroke} />
    <Circle cx={229} cy={18} r={5.5} fill={dot} />
  </G>
);
