import type { ReactNode } from 'react';
import { Circle, Path, Rect } from 'react-native-svg';
import type { Tint } from './palette';
import { Picture, type DrawingProps } from './Picture';

interface GlyphProps extends DrawingProps {
  tint: Tint;
  /** Lines on a grid of 48, thick enough to be read at 24 points. */
  d: string;
  children?: ReactNode;
}

/** A square tile of 100 for the resource shelf. */
export const Tile = ({ tint, children, ...size }: DrawingProps & { tint: Tint; children: ReactNode }) => (
  <Picture box={[100, 100]} {...size}>
    <Rect width={100} height={100} rx={20} fill={tint.soft} />
    {children}
  </Picture>
);

/** A small sign for a list row: a line drawing over a round spot in the feature's colour. */
export const Glyph = ({ tint, d, children, ...size }: GlyphProps) => (
  <Picture box={[48, 48]} {...size}>
    <Circle cx={28} cy={28} r={18} fill={tint.soft} />
    <Path d={d} stroke={tint.deep} strokeWidth={3.2} strokeLinecap="round" strokeLinejoin="round" fill="none" />
    {children}
  </Picture>
);
