import type { ReactNode } from 'react';
import { G } from 'react-native-svg';

export interface Place {
  x?: number;
  y?: number;
  scale?: number;
  /** Degrees. */
  turn?: number;
  /** Mirrored. */
  flip?: boolean;
}

/** Puts a part where the drawing wants it. What stands has its foot at 0,0, all else its middle. */
export const At = ({ x = 0, y = 0, scale = 1, turn = 0, flip, children }: Place & { children: ReactNode }) => (
  <G transform={`translate(${x} ${y}) rotate(${turn}) scale(${flip ? -scale : scale} ${scale})`}>{children}</G>
);
