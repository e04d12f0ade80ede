import { Glyph, tints, type DrawingProps } from '../kit';

export const SBBreakingBarrier = (props: DrawingProps) => (
  <Glyph
    tint={tints.barriers}
    d="M6 41V13H17V41M6 27H17M31 41V13H42V41M31 27H42M24 41V10M19 15L24 10L29 15"
    {...props}
  />
);
