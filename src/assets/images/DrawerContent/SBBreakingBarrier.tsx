/*
 * Outlines a brick wall with an arched opening through its lower middle.
 */
import { Glyph, tints, type DrawingProps } from '../kit';

export const SBBreakingBarrier = (props: DrawingProps) => (
  <Glyph
    tint={tints.barriers}
    d="M17 41H5V8H43V41H31V32a7 7 0 0 0-14 0zM5 17H43M17 8V17M31 8V17M5 29H11M37 29H43"
    {...props}
  />
);
