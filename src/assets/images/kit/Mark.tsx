/*
 * Draws a sign from a line and a dot; Word puts further strokes after Mark in the same colours and
 * stroke style.
 */
import { Circle, G, Path } from 'react-native-svg';
import { dot as spot, pLine } from './markPaths';

/**
 * Continues on the grid of pLine; the stem at x 229 belongs under the dot that Word draws at 229,
 * 18.
 */
const rest =
  'M70 52H107A19 19 0 1 0 101.5 64M125 22V70M142 51a19 19 0 1 0 38 0a19 19 0 1 0 -38 0M198 70V50Q198 33 213 33M229 34V70M247 70V34M247 52Q247 33 262.5 33Q278 33 278 52V70';

interface MarkProps {
  line: string;
  dot: string;
}

const stroke = { fill: 'none', strokeWidth: 9, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export const Mark = ({ line, dot }: MarkProps) => (
  <G>
    <Path d={pLine} stroke={line} {...stroke} />
    <Circle {...spot} fill={dot} />
  </G>
);

export const Word = ({ line, dot }: MarkProps) => (
  <G>
    <Mark line={line} dot={dot} />
    <Path d={rest} stroke={line} {...stroke} />
    <Circle cx={229} cy={18} r={5.5} fill={dot} />
  </G>
);
