import type { ReactNode } from 'react';
import Svg from 'react-native-svg';

export interface DrawingProps {
  width?: number | string;
  height?: number | string;
}

interface PictureProps extends DrawingProps {
  /** Width and height of the drawing's own grid. */
  box: readonly [number, number];
  /** Only for a picture that says something the text beside it doesn't; all others are silent for screen readers. */
  label?: string;
  children: ReactNode;
}

export const Picture = ({ box, width = '100%', height = '100%', label, children }: PictureProps) => (
  <Svg
    width={width}
    height={height}
    viewBox={`0 0 ${box[0]} ${box[1]}`}
    {...(label ? { role: 'img' as const, 'aria-label': label } : { 'aria-hidden': true })}
  >
    {children}
  </Svg>
);
