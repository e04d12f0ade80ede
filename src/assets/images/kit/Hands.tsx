/*
 * Draws two cupped hands from one half that is rendered twice, plain and mirrored. Children are
 * painted first, so the hands cover whatever part of them they overlap.
 */
import type { ReactNode } from 'react';
import { G, Path, Rect } from 'react-native-svg';
import { At, type Place } from './At';
import { cloth, shade, skins } from './palette';

interface HandsProps extends Place {
  skin?: keyof typeof skins;
  sleeve?: string;
  children?: ReactNode;
}

/** Two hands that hold something carefully; what they hold stands at 0,0. About 130 wide and 90 high. */
export const CuppedHands = ({ skin = 'wheat', sleeve = cloth.teal, children, ...place }: HandsProps) => {
  const tone = skins[skin];
  // Spans x 0 to 61; scale(-1 1) sends 61 to -61, so both halves meet at x 0, where the line from
  // y 8 to 72 marks the seam.
  const half = (
    <>
      <Path
        d="M0 52L22 52C24 40 34 34 44 22C54 10 60 -4 61 -16C61 -24 51 -25 49 -18C47 -10 42 -4 34 0C24 5 12 4 0 8z"
        fill={tone}
      />
      <Path
        d="M22 16C34 14 44 6 50 -6M24 24C34 22 42 16 48 8"
        stroke={shade(tone, 0.24)}
        strokeWidth={1.6}
        strokeLinecap="round"
        fill="none"
      />
      <Rect x={0} y={48} width={26} height={26} rx={4} fill={sleeve} />
    </>
  );
  return (
    <At {...place}>
      {children}
      {half}
      <G transform="scale(-1 1)">{half}</G>
      <Path d="M0 8V72" stroke={shade(tone, 0.24)} strokeWidth={1.6} />
    </At>
  );
};
