import type { ReactNode } from 'react';
import Svg from 'react-native-svg';

export interface DrawingProps {
  width?: number | string;
  height?: number | string;
}

interface PictureProps extends DrawingProps {
  /** Width and height of the drawing's own grid. */
  box: readonly [number, number];
  children: ReactNode;
}

/** Silent for screen readers: whatever a drawing tells, the screen around it says in words. */
export const Picture = ({ box, width = '100%', height = '100%', children }: PictureProps) => (
  <Svg width={width} height={height} viewBox={`0 0 ${box[0]} ${box[1]}`} aria-hidden>
    {children}
  </Svg>
);
