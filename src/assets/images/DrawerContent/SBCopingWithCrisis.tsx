/*
 * Outlines a lifebuoy; each ring takes two half arcs, since one SVG arc cannot close a circle.
 */
import { Glyph, tints, type DrawingProps } from '../kit';

export const SBCopingWithCrisis = (props: DrawingProps) => (
  <Glyph
    tint={tints.crisis}
    d="M6 24a18 18 0 1 0 36 0a18 18 0 1 0-36 0M16.5 24a7.5 7.5 0 1 0 15 0a7.5 7.5 0 1 0-15 0M11.5 11.5L18.5 18.5M36.5 11.5L29.5 18.5M11.5 36.5L18.5 29.5M36.5 36.5L29.5 29.5"
    {...props}
  />
);
